export type Attribute = readonly [id: number, value: number];
export type AttributeList = readonly Attribute[];

type Pair = [id: number, value: number];

/** Values by attribute; of two pairs the later one counts. */
export function getCfgAttr(list: AttributeList | string): Record<number, number> {
  return Object.fromEntries(parsed(list));
}

/** With a factor the list itself is scaled, and rounded up: a table's own list must not be given then. */
export function attrCfg2List(list: Pair[] | string, factor?: number): AttributeList {
  const pairs = typeof list === 'string' ? (JSON.parse(list) as Pair[]) : list;
  if (factor !== undefined) for (const pair of pairs) pair[1] = Math.ceil(pair[1] * factor);
  return pairs;
}

/** How much more the second list has of each attribute; both have the same ones in the same order. */
export function getAddAttr(from: AttributeList | string, to: AttributeList | string): Pair[] {
  const later = parsed(to);
  return parsed(from).map(([id, value], index) => [id, (later[index]?.[1] ?? 0) - value]);
}

/** One sum for each attribute. What is no list is passed over. */
export function attrCombin(lists: readonly unknown[]): Pair[] {
  const sums = new Map<number, number>();
  for (const list of lists) {
    if (typeof list !== 'string' && !Array.isArray(list)) continue;
    for (const [id, value] of parsed(list)) sums.set(id, (sums.get(id) ?? 0) + value);
  }
  return [...sums];
}

/** A copy with all values multiplied. */
export function scaled(list: AttributeList, factor: number): AttributeList {
  return list.map(([id, value]) => [id, value * factor]);
}

/** Some columns hold their list as a text. */
function parsed(list: AttributeList | string): AttributeList {
  return typeof list === 'string' ? JSON.parse(list) : list;
}
