import type { UIDrawing } from '@/layer/pictures/UIDrawing';
import { type BracketPlace, placesOf } from './bracketPlaces';
import type { CampBattleData } from './CampBattle.messages';
import { MatchResult } from './CampBattleConst';

const MATCHES = 7;
const WIDTH = 12;
const RIM = 3;
const [EDGE, PLAIN, GOLD] = ['#1b3a31', '#46957b', '#f6d98a'];

/** Draws who beats whom: the way of a winner is gold, over the others. */
export function drawWays(drawing: UIDrawing, matches: readonly CampBattleData[]): void {
  drawing.clear();
  for (let match = 0; match < MATCHES; match++) {
    const [one, two, winner] = placesOf(match);
    const result = matches[match]?.result;
    const ways = [
      { from: one, isWon: result === MatchResult.One },
      { from: two, isWon: result === MatchResult.Two },
    ];
    for (const { from, isWon } of ways.sort((a, b) => Number(a.isWon) - Number(b.isWon)))
      drawWay(drawing, from, winner, isWon ? GOLD : PLAIN);
  }
}

/** Up from the portrait, across, and up to the next one. */
function drawWay(drawing: UIDrawing, from: BracketPlace, to: BracketPlace, color: string | undefined): void {
  const [low, high] = [from.y - from.size / 2, to.y + to.size / 2];
  const middle = Math.round((low + high) / 2);
  const bars = [
    { x: from.x, y: middle, width: 0, height: low - middle },
    { x: to.x, y: high, width: 0, height: middle - high },
    { x: Math.min(from.x, to.x), y: middle, width: Math.abs(from.x - to.x), height: 0 },
  ];
  for (const [reach, paint] of [
    [WIDTH / 2, EDGE],
    [WIDTH / 2 - RIM, color],
  ] as const) {
    for (const { x, y, width, height } of bars) {
      const box = { x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach };
      drawing.rectangle(box, paint ?? PLAIN ?? '');
    }
  }
}
