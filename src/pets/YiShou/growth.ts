import type { AttributeList } from '@/tables/attributeLists';
import { Calling } from './kinds';

/** What pets eat to grow, and what lights their stars. */
export const FEATHER = 1201;
export const SOUL_FLAME = 1202;

export const MOST_STARS = 31;
const LEVELS_A_STAR = 20;
const EASY_STARS = 10;
const LEVELS_A_LATE_STAR = 8;

export function levelCapOf(star: number): number {
  const late = Math.max(0, star - EASY_STARS);
  return LEVELS_A_STAR * (star - late) + LEVELS_A_LATE_STAR * late;
}

/** Life, attack and the two defences of a first level. */
const STRENGTHS: Readonly<Record<Calling, readonly [number, number, number, number]>> = {
  [Calling.Fighter]: [300, 50, 20, 20],
  [Calling.Guardian]: [450, 30, 36, 32],
  [Calling.Sorcerer]: [320, 46, 20, 26],
  [Calling.Healer]: [360, 38, 24, 30],
};
const FIRST_ATTRIBUTE = 101;
const LEVELS_THAT_DOUBLE = 50;

export function attributesAt(level: number, calling: Calling): AttributeList {
  const growth = level * (1 + level / LEVELS_THAT_DOUBLE);
  return STRENGTHS[calling].map((value, index) => [FIRST_ATTRIBUTE + index, Math.round(value * growth)]);
}

export function powerAt(level: number): number {
  return powerOf(attributesAt(level, Calling.Fighter).map(([, value]) => value));
}

/** The power of life, attack and the two defences. */
export function powerOf([life = 0, attack = 0, ...defences]: readonly number[]): number {
  return Math.round(life / 10 + attack + defences.reduce((sum, value) => sum + value, 0));
}
