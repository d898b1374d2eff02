/** The picture of an emblem, for `CommonManager.setZongZuIcon`. */
export function emblemOf(flag: number): string {
  return `zh_${flag}`;
}
