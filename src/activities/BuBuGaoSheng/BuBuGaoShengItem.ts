/*
 * Draws one step of the ladder as a card and acts on a tap. The view hands it a fresh Step at
 * every redraw; the card keeps it, so that a later tap is judged by the same numbers that were
 * drawn. A tap leads to a tip, a free claim or a payment.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { wayFrom } from '../container/wayFrom';
import type * as BuBuGaoSheng from './BuBuGaoSheng.pkg';
import { BuBuGaoShengCtrl } from './BuBuGaoShengCtrl';

export interface Step {
  readonly step: Row<'bbgs_613'>;
  readonly actId: number;
  /** The number of the step that can be taken now. */
  readonly current: number;
  readonly isDone: boolean;
  readonly isLast: boolean;
}

/** A step of the ladder. */
export class BuBuGaoShengItem extends component<typeof BuBuGaoSheng.BuBuGaoShengItem>(
  'BuBuGaoSheng',
  'BuBuGaoShengItem',
) {
  /**
   * Set by setData, which must run before a button can be tapped.
   */
  #data!: Step;

  override onConstruct(): void {
    for (const button of [this.takeBtn, this.laterBtn]) button.onClick(this.#take, this);
  }

  setData(data: Step): void {
    this.#data = data;
    const { step, current, isDone, isLast } = data;
    const price = CommonUtils.getPrice(step.charge);
    const isLocked = step.paixu > current;
    this.numberLb.text = step.paixu;
    this.kindCtrl.selectedPage = step.free === 1 ? 'free' : 'paid';
    // Done is asked first, then locked: with current 4, step 5 is locked and step 4 is open.
    this.stateCtrl.selectedPage = isDone ? 'done' : isLocked ? 'locked' : 'now';
    this.wayCtrl.selectedPage = wayFrom(step.paixu, isLast);
    this.rewardList.show(CommonUtils.makeItemListArr(step.item), (cell, item) => cell.setData(item));
    for (const button of [this.takeBtn, this.laterBtn]) button.title = price ? `${price}元` : '免费';
    this.takeBtn.checkNotice = step.free === 1;
  }

  #take(): void {
    const { step, actId, current } = this.#data;
    // The order matters: a locked step is turned away before its price is looked at, so neither a
    // claim nor a payment starts too early.
    if (step.paixu > current) ViewMgr.gInst().showTips('请先购买或领取上一档奖励');
    else if (step.free === 1) BuBuGaoShengCtrl.gInst().CS_31713(actId, step.key);
    else RoleCtrl.gInst().CS_135(step.charge);
  }
}
