/*
 * Draws one row of the seven-day screen, either as a task with progress or as a gift that is
 * bought or taken once. Whether a task comes with the row decides which of the two is drawn. The
 * three buttons go through one gate, which refuses rows of days still to come, and then claim,
 * lead to another screen or buy. The row that was drawn last is kept, as the handlers act on it.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { goWhereAllowed } from '../container/goWhereAllowed';
import { isStillToCome } from './dayLock';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

/** A row of the seven-day targets. */
export interface TargetVo {
  readonly cfg: Row<'kfqd_244'>;
  /** What is only bought or taken has none. */
  readonly task?: TaskStruct;
}

const BOUGHT = ColorUtil.GREEN;

/** A target, or a gift that can be had once. */
export class SevenDayItem extends component<typeof KaiFuQingDian.SevenDayItem>(
  'KaiFuQingDian',
  'SevenDayItem',
) {
  #cfg!: Row<'kfqd_244'>;

  override onConstruct(): void {
    this.claimBtn.onClick(() => this.onTouch(this.#claim));
    this.goBtn.onClick(() => this.onTouch(this.#go));
    this.buyBtn.onClick(() => this.onTouch(this.#buy));
  }

  setData({ cfg, task }: TargetVo): void {
    this.#cfg = cfg;
    this.nameLb.text = cfg.rwmz;
    this.rewardList.show(CommonUtils.makeItemListArr(cfg.reward), (cell, item) => cell.setData(item));
    this.goBtn.greyed = !cfg.tz;
    this.goBtn.title = cfg.tz ? '前 往' : '领 取';
    this.typeCtrl.selectedPage = task ? 'task' : 'gift';
    if (task) this.#drawTask(task);
    else this.#drawGift();
  }

  #drawTask({ state, progress }: TaskStruct): void {
    // The goal is the second number, or the first if there is just one: [3, 20] gives 20, [6]
    // gives 6, and an empty list 0.
    const [first = 0, goal = first] = this.#cfg.cs;
    // The state's number is used as the page index, so the controller's pages must keep the order
    // of the states.
    this.c1.selectedIndex = state;
    this.bar.max = goal;
    this.bar.value = progress;
    this.claimBtn.checkNotice = state === TaskState.Done;
  }

  #drawGift(): void {
    const { id, cz, cost, tz } = this.#cfg;
    const isBought = KaiFuQingDianCtrl.gInst().sevenData?.buyGift.includes(id);
    this.c1.selectedPage = isBought ? 'claimed' : 'running';
    this.limitLb.text = `限购（${HtmlUtil.color(Number(isBought), BOUGHT)}/1）`;
    if (isBought) return;
    this.buyBtn.setData('');
    // A price in money comes before a cost in goods; a gift with neither is free or leads
    // elsewhere.
    if (cz) this.buyBtn.title = `${CommonUtils.getPrice(cz)}元`;
    else if (cost.length) this.buyBtn.setCost(cost);
    else this.buyBtn.title = tz ? '前 往' : '免 费';
    // A row that merely leads elsewhere sells nothing, so it shows no limit.
    if (tz && !cz && !cost.length) this.limitLb.text = '';
  }

  /**
   * The handlers are passed unbound and get their row through the call here.
   */
  onTouch(act: () => void): void {
    if (isStillToCome(this.#cfg.js)) ViewMgr.gInst().showTips('尚未解锁');
    else act.call(this);
  }

  #claim(): void {
    const { sevenData } = KaiFuQingDianCtrl.gInst();
    KaiFuQingDianCtrl.gInst().CS_31521(sevenData?.actId ?? 0, this.#cfg.id);
  }

  #go(): void {
    const { tz, rwlx } = this.#cfg;
    if (tz) goWhereAllowed(rwlx, tz);
  }

  #buy(): void {
    const { id, tz, cz, cost } = this.#cfg;
    if (tz) ViewMgr.open(tz);
    else if (cz) RoleCtrl.gInst().CS_135(cz);
    else if (CommonUtils.canPay(cost, true)) {
      KaiFuQingDianCtrl.gInst().CS_31523(KaiFuQingDianCtrl.gInst().sevenData?.actId ?? 0, id);
    }
  }
}
