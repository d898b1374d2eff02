/*
 * Presents the best three and the start of the next tournament. The ranks are handed to open by
 * the caller in order of place, while the time comes from the store.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** Who has won the tournament. */
@OrvaneViewReg(UIConstEnum.fengshenbang_rank3, LayerType.tipsLayer)
export class FengShenBangRank3Skin extends component<typeof FengShenBang.FengShenBangRank3Skin>(
  'FengShenBang',
  'FengShenBangRank3Skin',
) {
  open(ranks: readonly PlayerBaseStrut[]): void {
    CommonManager.setFengShenBangUrl(this.title, 'title1');
    // The index picks the player and, plus one, names the place. With fewer than three ranks the
    // later cards get undefined for a player.
    for (const [index, card] of [this.card1, this.card2, this.card3].entries())
      card.setData(ranks[index], index + 1);
    const { data31102 } = FengShenBangCtrl.gInst();
    // Until data31102 is there, the label keeps the text it had.
    if (data31102)
      this.timeLb.title = `下届开赛时间：${DateUtil.formatTime(data31102.nextTime, 'mm月dd日hh:uu')}`;
  }
}
