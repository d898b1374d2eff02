import type { ChampionBattleData } from './FengShenBang.messages';
import { MatchResult } from './FengShenBangConst';

/** What has become of the player's bet on a match. */
export function betOn({ result, guessPoint }: ChampionBattleData): 'open' | 'won' | 'lost' {
  if (result === MatchResult.Open) return 'open';
  return guessPoint > 0 ? 'won' : 'lost';
}
