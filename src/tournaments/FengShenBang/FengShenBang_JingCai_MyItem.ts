import { component } from '@/layer/layout/component';
import { showCoins } from './coins';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { MatchResult } from './FengShenBangConst';
import { showMeeting } from './showMeeting';

/** A match on which the player has bet, and what became of it. */
export class FengShenBang_JingCai_MyItem extends component<typeof FengShenBang.FengShenBang_JingCai_MyItem>(
  'FengShenBang',
  'FengShenBang_JingCai_MyItem',
) {
  setData(match: ChampionBattleData): void {
    const isOpen = match.result === MatchResult.Open;
    this.state.selectedPage = isOpen ? 'open' : match.guessPoint > 0 ? 'won' : 'lost';
    showMeeting(this, match, [match.oneTeam, match.twoTeam]);
    showCoins(this.coinLb, match.guessPoint);
  }
}
