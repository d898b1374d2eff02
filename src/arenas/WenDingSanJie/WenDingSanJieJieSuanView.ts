/*
 * Shows the result of a ladder battle, with each side's figures taken from the record passed to
 * open. The player can leave from here or go straight on to the next match.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { Outcome } from './ResultSide';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';

/** A battle of the ladder is over, won or lost. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_JieSuan)
export class WenDingSanJieJieSuanView extends component<typeof WenDingSanJie.WenDingSanJieJieSuanView>(
  'WenDingSanJie',
  'WenDingSanJieJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_jixupipei.onClick(() => {
      // The request goes out before the result closes; its answer opens the duel view.
      WenDingSanJieCtrl.gInst().CG23003();
      closeResult();
    });
  }

  open({ data }: ResultRecord): void {
    const { myInfo, beInfo } = detailsOf<{ myInfo: Outcome; beInfo: Outcome }>(data);
    // Either side may be absent from the details, and is then not filled.
    if (myInfo) this.my.setData(myInfo, myInfo.rank);
    // A negative rank means no place: -1 shows as 未上榜, 12 as 12.
    if (beInfo) this.enemy.setData(beInfo, beInfo.rank < 0 ? '未上榜' : beInfo.rank);
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [this.my, this.versus, this.enemy];
  }
}
