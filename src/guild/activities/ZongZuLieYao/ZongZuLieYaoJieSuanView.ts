/*
 * Shows the outcome of a battle against a boss. The damage is read from the battle record, the
 * rewards from the table of constants, and the button hands over to the shared closeResult.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';

/** What a battle has done to the boss, and what it has brought. */
@OrvaneViewReg(UIConstEnum.zongzu_dtLieYaoJieSuan)
export class ZongZuLieYaoJieSuanView extends component<typeof ZongZuLieYao.ZongZuLieYaoJieSuanView>(
  'ZongZuLieYao',
  'ZongZuLieYaoJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    // The type argument checks nothing at run time; details without a hurt show 0.
    const { hurt = 0 } = detailsOf<{ readonly hurt: number }>(data);
    this.txt_num.text = hurt;
    // The list doesn't depend on the damage. fightBoss grants the goods of the same constant, so
    // both have to keep using one row.
    this.rewardList1.show(CommonUtils.getConstItems(Constant.Rewards), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, txt_desc1, txt_num, txt_desc2, rewardList1, btn_sure } = this;
    return [txt_desc, txt_desc1, txt_num, txt_desc2, rewardList1, btn_sure];
  }
}
