/*
 * Fills one row of the player's matches, turned so that his own side comes first. The teams go to
 * showMeeting in that order, and the win and fail marks follow the same order.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { MatchResult } from './FengShenBangConst';
import { showMeeting } from './showMeeting';

/** A match of the player's, who always stands on the left. */
export class FengShenBang_MyItem extends component<typeof FengShenBang.FengShenBang_MyItem>(
  'FengShenBang',
  'FengShenBang_MyItem',
) {
  setData(match: ChampionBattleData, withResult = false): void {
    // Whoever is not in oneTeam is taken to be in twoTeam.
    const isFirst = match.oneTeam?.baseInfo?.rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
    // Has to be turned together with the teams below, or the marks would stand at the wrong side.
    // If the player is in twoTeam and the result is Two, the left image gets 'win' and the right
    // 'fail'.
    const sides = isFirst ? [MatchResult.One, MatchResult.Two] : [MatchResult.Two, MatchResult.One];
    const teams = isFirst ? [match.oneTeam, match.twoTeam] : [match.twoTeam, match.oneTeam];
    showMeeting(this, match, teams);
    for (const [index, image] of [this.winImg0, this.winImg1].entries()) {
      // Shown only if the caller asks for results and the match has one.
      image.visible = withResult && match.result !== MatchResult.Open;
      CommonManager.setYijieIcon(image, match.result === sides[index] ? 'win' : 'fail');
    }
  }
}
