import type { UIDrawing } from '@/layer/pictures/UIDrawing';
import { drawWay } from '../Bracket/drawWay';
import { placesOf } from './bracketPlaces';
import type { CampBattleData } from './CampBattle.messages';
import { MatchResult } from './CampBattleConst';

const MATCHES = 7;
/** So far above both sides their ways meet, below the winner's name. */
const RISE = 20;

/** Draws who beats whom, the ways of the winners over the others. */
export function drawWays(drawing: UIDrawing, matches: readonly CampBattleData[]): void {
  drawing.clear();
  for (let match = 0; match < MATCHES; match++) {
    const [one, two, winner] = placesOf(match);
    const result = matches[match]?.result;
    const sides = [
      { from: one, isWon: result === MatchResult.One },
      { from: two, isWon: result === MatchResult.Two },
    ];
    for (const { from, isWon } of sides.sort((a, b) => Number(a.isWon) - Number(b.isWon))) {
      const [low, high] = [from.y - from.size / 2, winner.y + winner.size / 2];
      const middle = low - RISE;
      drawWay(
        drawing,
        [
          [from.x, low],
          [from.x, middle],
          [winner.x, middle],
          [winner.x, high],
        ],
        isWon,
      );
    }
  }
}
