/*
 * Shows the gains of a finished battle and closes the result by its button. `open` takes the
 * record, totals its items and fills the list from them, so the view keeps nothing from one battle
 * to the next.
 */
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as PengLaiGe from './PengLaiGe.pkg';

/** A battle that has come of a search is won. */
@OrvaneViewReg(UIConstEnum.PengLaiGe_JieSuan)
export class PengLaiGeJieSuanView extends component<typeof PengLaiGe.PengLaiGeJieSuanView>(
  'PengLaiGe',
  'PengLaiGeJieSuanView',
) {
  override onConstruct(): void {
    // Bound at construction, so opening the view again needs no second handler.
    this.btn_sure.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    // Totals come first and cells are made from them, not from the raw gains.
    const gained = CommonUtils.aggregateByArrElements(data.itemStruct);
    this.rewardList.show(CommonUtils.makeItemListArr(gained), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [this.txt_desc, this.txt_zhanlin, this.descLb, this.rewardList, this.btn_sure];
  }
}
