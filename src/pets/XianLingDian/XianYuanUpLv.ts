/*
 * Shows one element with its present and next values and sends the request to raise it. Opening
 * stores the element and draws; later draws follow from hall or role attribute updates. The level
 * is never changed here: the button only sends, and the new row arrives through the controller's
 * update event.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { gainsBetween } from '../YiShou/GrowthRow';
import type * as XianLingDian from './XianLingDian.pkg';
import { XianLingDianCtrl } from './XianLingDianCtrl';

/**
 * The blank first entry lets the element number serve as the index: 1 gives the first name.
 */
const NAMES = ['', '庚金之灵', '乙木之灵', '癸水之灵', '离火之灵', '戊土之灵'];

/** One of the five elements, to be raised. */
@OrvaneViewReg(UIConstEnum.xianlingdian_xianyuan, LayerType.tipsLayer)
export class XianYuanUpLv extends component<typeof XianLingDian.XianYuanUpLv>(
  'XianLingDian',
  'XianYuanUpLv',
) {
  #element = 0;

  override onConstruct(): void {
    this.upBt.onClick(() => this.#raise());
  }

  open(element: number): void {
    this.#element = element;
    this.baseBg.title = NAMES[element] ?? '';
    this.iconImg.url = CommonManager.getUrl('XianLingDian', String(element)) ?? '';
    this.#draw();
  }

  /**
   * The same method and receiver are passed whether on is true or false, and the receiver is
   * needed because #draw reads private fields.
   */
  registerEvent(on: boolean): void {
    for (const event of [MsgType.xianlingdian_update, MsgType.update_role_attribute])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  get #row() {
    return XianLingDianCtrl.gInst().rowOf(this.#element);
  }

  /**
   * Cut to the first entry, the same part of the cost that the controller tests for the notice
   * dot.
   */
  get #cost() {
    return CommonUtils.makeItemListArr(this.#row?.cost.slice(0, 1) ?? []);
  }

  #draw(): void {
    const row = this.#row;
    if (!row) return;
    // The next level is the next row id, 1005 to 1006 for instance; no such row means that the
    // element is at its top, which selects state 1.
    const next = Config.ysxian_209[row.id + 1];
    this.levelLb.text = `等级：${row.level}级`;
    this.desLb.text = row.rank;
    this.stateCtrl.selectedIndex = Number(!next);
    const [cost] = this.#cost;
    if (cost) this.costLb.setData(cost);
    this.upBt.checkNotice = XianLingDianCtrl.gInst().checkXianYuan(this.#element);
    // At the top there is nothing to compare with, so nextValue is a mere filler of 0, and the
    // line hides its second value below.
    const gains = next
      ? gainsBetween(row.attr, next.attr)
      : row.attr.map(([type, value]) => ({ type, value, nextValue: 0 }));
    this.list.show(gains, (line, gain) => {
      line.setData(gain);
      line.gain.visible = line.attrLb1.visible = next !== undefined;
    });
  }

  #raise(): void {
    if (!CommonUtils.checkCost(this.#cost, true)) return;
    // Asked only once the cost is covered; 0 means that no other element lags behind.
    const needed = XianLingDianCtrl.gInst().neededFor(this.#element);
    if (needed) ViewMgr.gInst().showTips(`需要其他4个五行之灵达到${needed}级才能继续提升`);
    else XianLingDianCtrl.gInst().send535(this.#element);
  }
}
