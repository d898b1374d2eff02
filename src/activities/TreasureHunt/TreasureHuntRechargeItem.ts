/*
 * Shows one recharge goal with the progress towards it, and leads either to claiming its reward or
 * to the recharge window. setData keeps the goal's key for the claim button.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import { showGoal } from '../container/showGoal';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

/** A reward for an amount. */
export class TreasureHuntRechargeItem extends component<typeof TreasureHunt.TreasureHuntRechargeItem>(
  'TreasureHunt',
  'TreasureHuntRechargeItem',
) {
  #goal = 0;

  override onConstruct(): void {
    // Reads #goal at the click, so a row that has been given other data claims what it shows now.
    this.btn_lingqu.onClick(() => TreasureHuntCtrl.gInst().CS_23213(this.#goal));
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.recharge));
  }

  setData({ key, jcz, reward }: Row<'lytblc_617'>, state: PrizeState): void {
    // The amount is not capped: 150 charged towards 100 reads 150/100.
    const amount = HtmlUtil.font(TreasureHuntCtrl.gInst().data23200?.charge ?? 0, ColorUtil.GREEN);
    this.#goal = key;
    showGoal(this, `充值达${jcz}元 (${amount}/${jcz})`, state, reward);
  }
}
