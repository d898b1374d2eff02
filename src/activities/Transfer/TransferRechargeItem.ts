/*
 * Draws one recharge goal with its progress and rewards through the shared showGoal. Its two
 * buttons lead to a claim or to the recharge screen.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import { showGoal } from '../container/showGoal';
import type * as Transfer from './Transfer.pkg';
import { TransferCtrl } from './TransferCtrl';

/** A reward for an amount. */
export class TransferRechargeItem extends component<typeof Transfer.TransferRechargeItem>(
  'Transfer',
  'TransferRechargeItem',
) {
  /**
   * The bh of the goal on show. It is read at the tap, so a row that is reused for another goal
   * claims the right one.
   */
  #goal = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => TransferCtrl.gInst().CS_24023(this.#goal));
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.recharge));
  }

  setData({ bh, lc, reward }: Row<'zdlc_269'>, state: PrizeState): void {
    // The sum is not capped at the goal: with 68 yuan the row of 30 reads 68/30.
    const amount = HtmlUtil.font(TransferCtrl.gInst().rechargeyuan, ColorUtil.GREEN);
    this.#goal = bh;
    showGoal(this, `充值达${lc}元 (${amount}/${lc})`, state, reward);
  }
}
