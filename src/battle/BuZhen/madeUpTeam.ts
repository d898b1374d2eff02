import { KINDS } from '@/pets/YiShou/kinds';
import type { PositionStruct } from '@/protocol/structs';
import { POSITIONS } from './positions';

const NAMES = [
  '赤炎妖君',
  '寒潭老蛟',
  '黑风大王',
  '白骨夫人',
  '青面山魈',
  '金角灵官',
  '紫电魔尊',
  '千目蛛后',
];
/** Has no divisor in common with the number of kinds, so that no kind comes twice. */
const STRIDE = 11;
const LEVELS_A_STAR = 12;

/** Who waits where no player does. The same seed brings the same team. */
export function madeUpName(seed: number): string {
  return NAMES[seed % NAMES.length] ?? '';
}

export function madeUpTeam(seed: number, level: number): PositionStruct[] {
  return POSITIONS.map((position, index) => {
    const { id = 0 } = KINDS[(seed + index * STRIDE) % KINDS.length] ?? {};
    const ownLevel = Math.max(1, level - ((seed + index * 3) % 9));
    const star = 1 + Math.floor(ownLevel / LEVELS_A_STAR);
    const feature = { star, level: ownLevel, skin: 0, skinStar: 0 };
    return { position, general: id, generalOnlyKey: 0, feature };
  });
}
