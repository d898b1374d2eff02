import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as LeijiChongZhi from './LeijiChongZhi.pkg';
import type { RechargeGoal } from './RechargeGoal';

/** A reward for what is recharged. */
export class ComLeijicongzhiItem extends component<typeof LeijiChongZhi.ComLeijicongzhiItem>(
  'LeijiChongZhi',
  'ComLeijicongzhiItem',
) {
  #goal!: RechargeGoal;
  #claim!: (id: number) => void;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => this.#claim(this.#goal.id));
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.recharge_main));
  }

  setData(goal: RechargeGoal, text: string, claim: (id: number) => void): void {
    this.#goal = goal;
    this.#claim = claim;
    this.txt_desc.text = text;
    this.c1.selectedIndex = goal.state;
    this.btn_lingqu.checkNotice = true;
    this.list_reward.show(CommonUtils.makeItemListArr(goal.reward), (cell, item) => cell.setData(item));
  }
}
