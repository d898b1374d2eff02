/*
 * Shows the result after a territory has been taken: which kind of land it is and which goods come
 * with it. The battle's record comes in through open, which unpacks its details to find the kind.
 * The confirm button hands over to the shared closeResult and needs no state of this view.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

/** A territory is won. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_JieSuan)
export class ZongZuLinDiJieSuanView extends component<typeof ZongZuLinDi.ZongZuLinDiJieSuanView>(
  'ZongZuLinDi',
  'ZongZuLinDiJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    const { type = 0 } = detailsOf<{ type: number }>(data);
    // With no row in zzld_217 for the type, the name falls away and the text is just 成功占领.
    this.txt_zhanlin.text = `成功占领${Config.zzld_217[type]?.mz ?? ''}`;
    // The goods come from the constants table, not from the record.
    this.rewardList1.show(CommonUtils.getConstItems(Constant.Conquest), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [this.txt_desc, this.txt_zhanlin, this.txt_desc1, this.rewardList1, this.btn_sure];
  }
}
