import { type AttributeList, attrCombin } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';

const PERCENTAGE = 2;

/** All beyond life, attack and defence, two to a line of an overview. */
export const ATTRIBUTE_PAIRS = [
  [205, 206],
  [207, 208],
  [209, 210],
  [211, 212],
  [215, 216],
  [217, 218],
  [401, 402],
  [403, 404],
  [411, 412],
  [413, 414],
] as const;

/** A value as it is shown; percentages are kept in hundredths. */
export function getValByType(attrId: number, value = 0): string {
  return Config.sx_005[attrId]?.type === PERCENTAGE ? `${value / 100}%` : String(value);
}

export function getAttrName(attrId: number): string {
  return Config.sx_005[attrId]?.name ?? '';
}

/** As lists of gains tell it: "攻击+60". */
export function describeGain([attrId, value]: AttributeList[number]): string {
  return `${getAttrName(attrId)}+${getValByType(attrId, value)}`;
}

/** Multiplies the values of the list itself. */
export function getAttrByBs<T extends [id: number, value: number][]>(list: T, factor: number): T {
  for (const pair of list) pair[1] *= factor;
  return list;
}

/** One sum for each attribute, by ascending id. */
export function getSortAttr(list: AttributeList): [id: number, value: number][] {
  return attrCombin([list]).sort(([a], [b]) => a - b);
}
