/*
 * Picks the winning team by the result; a result that is neither One nor Two gives null.
 */
import type { CampBattleData, CampTeamData } from './CampBattle.messages';
import { MatchResult } from './CampBattleConst';

export function winnerOf({ result, oneTeam, twoTeam }: CampBattleData): CampTeamData | null {
  if (result === MatchResult.One) return oneTeam;
  return result === MatchResult.Two ? twoTeam : null;
}
