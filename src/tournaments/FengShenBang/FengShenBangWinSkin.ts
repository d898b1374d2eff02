/*
 * Shows the outcome of a match given to open. showDuel draws the two sides and endDuel closes that
 * off again, and between them the view adds the round's name and a win or fail mark for each side.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { MatchResult } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { endDuel, showDuel } from './showDuel';

/** How a match of the player's went. */
@OrvaneViewReg(UIConstEnum.fengshenbang_winfail, LayerType.tipsLayer)
export class FengShenBangWinSkin extends component<typeof FengShenBang.FengShenBangWinSkin>(
  'FengShenBang',
  'FengShenBangWinSkin',
) {
  open(match: ChampionBattleData): void {
    showDuel(this, match, 'title2');
    this.jdName.text = FengShenBangCtrl.gInst().getNameByRound(match.round, match.group);
    // Ties each image to the result that means its side has won: the first to One, the second to
    // Two.
    const images = [
      [this.winImg0, MatchResult.One],
      [this.winImg1, MatchResult.Two],
    ] as const;
    for (const [image, side] of images) {
      // An open match has no winner, and the comparison below would mark both sides as 'fail', so
      // the marks are hidden.
      image.visible = match.result !== MatchResult.Open;
      // With a result of Two the first image gets 'fail' and the second 'win'.
      CommonManager.setYijieIcon(image, match.result === side ? 'win' : 'fail');
    }
  }

  close(): void {
    endDuel(this);
  }
}
