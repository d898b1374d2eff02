/*
 * Shows tasks or achievements in one list, as the page of c1 decides, along with the level and
 * experience of the bond. Opening and switching pages go through #turn, which draws, scrolls to
 * the start and raises the rows. A refresh or a message runs #draw alone, which does not scroll,
 * so the player keeps his place.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { raiseRows } from '@/ui/widgets/growth/raiseRows';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as XianYuan from './XianYuan.pkg';
import { type BondTask, XianYuanVo } from './XianYuanVo';

const RULES = 4003;

const store = () => XianYuanVo.gInst();

/** Tasks and achievements that both have to finish. */
export class XianYuanTaskView extends component<typeof XianYuan.XianYuanTaskView>(
  'XianYuan',
  'XianYuanTaskView',
) {
  override onConstruct(): void {
    CommonManager.setXianYuan(this.bg, 'xianyuanlizheng_bg');
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_attr.onClick(() => ViewMgr.open(UIConstEnum.xianYuan_attr));
  }

  open(): void {
    // #turn is called outright afterwards, so the drawing does not depend on whether this
    // assignment changes the page.
    this.c1.selectedPage = 'tasks';
    this.#turn();
  }

  /** The player stays at his achievements. */
  refresh(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // on and off get the same function and the same owner. An arrow function written in each call
    // would be a new object, and off would not find it.
    if (on) this.c1.on(UIEvent.STATE_CHANGED, this.#turn, this);
    else this.c1.off(UIEvent.STATE_CHANGED, this.#turn, this);
    GameWorld.control.register(on, MsgType.xianYuan_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.xianYuan_TaskAndCj_update, this.#draw, this);
    // The handler belongs to the pair, so the pair is passed as its owner; the list is not drawn
    // again for a change of attributes.
    GameWorld.control.register(on, MsgType.update_role_attribute, this.pair.drawMoney, this.pair);
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_Task_red, this.btn_task.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_cj_red, this.btn_cj.redImg);
  }

  #turn(): void {
    // The rows are filled first, so that scrolling and raising work on those of the new page.
    this.#draw();
    this.list.scroll.toStart();
    raiseRows(this.list);
  }

  #draw(): void {
    this.pair.draw();
    const level = store().getJieYuanLv();
    this.txt_level.text = `仙缘${level}级`;
    // The maximum belongs to the present level; a level without a row in the table gives 0.
    this.bar_exp.max = Config.xydj_270[level]?.xyjy ?? 0;
    this.bar_exp.value = store().getJieYuanExp();
    // The store builds these rows anew on each call and works out LingquState from the tasks of
    // both partners, so another draw is enough to show a changed task.
    const tasks: BondTask[] =
      this.c1.selectedPage === 'tasks' ? store().getTaskArr() : store().getCJTaskArr();
    this.list.show(tasks, (row, task) => row.setData(task));
  }
}
