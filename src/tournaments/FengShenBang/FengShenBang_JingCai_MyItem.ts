/*
 * Fills one row of the player's bets: the two sides in their stored order, the coins he staked,
 * and the state of the bet.
 */
import { component } from '@/layer/layout/component';
import { betOn } from './betOn';
import { showCoins } from './coins';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { showMeeting } from './showMeeting';

/** A match on which the player has bet, and what became of it. */
export class FengShenBang_JingCai_MyItem extends component<typeof FengShenBang.FengShenBang_JingCai_MyItem>(
  'FengShenBang',
  'FengShenBang_JingCai_MyItem',
) {
  setData(match: ChampionBattleData): void {
    // The word betOn returns is used as the page's name, so the pages must be called by those
    // words.
    this.state.selectedPage = betOn(match);
    showMeeting(this, match, [match.oneTeam, match.twoTeam]);
    showCoins(this.coinLb, match.guessPoint);
  }
}
