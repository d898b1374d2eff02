import type { Way } from '../Bracket/drawWays';
import { placesOf } from './bracketPlaces';
import type { CampBattleData } from './CampBattle.messages';

const MATCHES = 7;
/** So far above both sides their ways meet, below the winner's name. */
const RISE = 20;

/** From both sides of each match to the place of its winner. */
export function waysOf(matches: readonly CampBattleData[]): Way[] {
  return Array.from({ length: MATCHES }, (_, match) => {
    const [one, two, winner] = placesOf(match);
    return [one, two].map((from, side): Way => {
      const [low, high] = [from.y - from.size / 2, winner.y + winner.size / 2];
      const middle = low - RISE;
      return {
        corners: [
          [from.x, low],
          [from.x, middle],
          [winner.x, middle],
          [winner.x, high],
        ],
        isWon: matches[match]?.result === side + 1,
      };
    });
  }).flat();
}
