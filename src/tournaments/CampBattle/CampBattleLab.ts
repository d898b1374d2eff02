/*
 * Sums up one match as a line with the round, the backed fighter, the outcome and the prize. The
 * outcome picks the constant from which the prize is read, so both come from the same two flags.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { CampBattleData } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { ROUNDS } from './CampBattleConst';
import { Constant } from './constants';
import { winnerOf } from './winnerOf';

/** A bet of the player's, and what it has brought. */
export class CampBattleLab extends component<typeof CampBattle.CampBattleLab>('CampBattle', 'CampBattleLab') {
  setData(match: CampBattleData): void {
    const { type, oneTeam, twoTeam } = match;
    this.lab_title.text = ROUNDS[type]?.name;
    // The second team is taken without a check, so the match passed in must be one the player has
    // bet on.
    this.lab_name.text = (oneTeam?.mySupport ? oneTeam : twoTeam)?.baseInfo?.name;
    const isDecided = winnerOf(match) !== null;
    // Any non-zero mySupport marks a backed side, but just a positive one counts as won.
    const hasWon = [oneTeam, twoTeam].some((team) => (team?.mySupport ?? 0) > 0);
    const [prize] = isDecided ? CommonUtils.getConstItems(hasWon ? Constant.BetWon : Constant.BetLost) : [];
    this.lab_result.text = isDecided ? (hasWon ? '胜' : '负') : '--';
    this.lab_num.text = prize?.count ?? '--';
    CommonManager.setItemIconUrl(this.loader_res, prize?.cfg?.icon ?? '');
  }
}
