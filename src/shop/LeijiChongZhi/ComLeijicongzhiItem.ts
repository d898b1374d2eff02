/*
 * Draws one recharge reward with two buttons, one to claim it and one to open the recharge window.
 */
import { showGoal } from '@/activities/container/showGoal';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as LeijiChongZhi from './LeijiChongZhi.pkg';
import type { RechargeGoal } from './RechargeGoal';

/** A reward for what is recharged. */
export class ComLeijicongzhiItem extends component<typeof LeijiChongZhi.ComLeijicongzhiItem>(
  'LeijiChongZhi',
  'ComLeijicongzhiItem',
) {
  /**
   * Set by `setData`, which must run before the claim button is tapped. The handler reads both
   * fields at the tap, so a card given another goal claims that one.
   */
  #goal!: RechargeGoal;
  #claim!: (id: number) => void;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => this.#claim(this.#goal.id));
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.recharge_main));
  }

  setData(goal: RechargeGoal, text: string, claim: (id: number) => void): void {
    this.#goal = goal;
    this.#claim = claim;
    showGoal(this, text, goal.state, goal.reward);
  }
}
