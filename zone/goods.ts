import { EQUIPMENT, ITEM } from '@/tables/GoodsList';
import type { Player } from './Player';

export { ITEM };

/** A count of something, as tables list rewards and costs. */
export type Goods = readonly [type: number, id: number, count: number];

export enum GoodsKind {
  Currency = 'currencies',
  Item = 'items',
  Equipment = 'equipment',
}

/** Counts by id; what is taken away counts below zero. */
export type Amounts = ReadonlyMap<number, number>;

/** Keeps goods of one kind for the players and tells their clients what changes. */
export interface Keeper {
  count(player: Player, id: number): number;
  /** Everything of one grant or charge at once. */
  change(player: Player, amounts: Amounts): void;
}

const FIRST_ITEM = 100;

/** Sums up goods by kind and id. */
export function sumUp(goods: readonly Goods[], sign: 1 | -1): Map<GoodsKind, Map<number, number>> {
  const sums = new Map<GoodsKind, Map<number, number>>();
  for (const [type, id, count] of goods) {
    const kind = kindOf(type, id);
    const amounts = sums.get(kind) ?? new Map<number, number>();
    // The type of a currency is its id.
    const key = type === ITEM || type === EQUIPMENT ? id : type;
    sums.set(kind, amounts.set(key, (amounts.get(key) ?? 0) + sign * count));
  }
  return sums;
}

/** The same goods, with one entry for what comes several times. */
export function gather(goods: readonly Goods[]): Goods[] {
  return [...sumUp(goods, 1)].flatMap(([kind, amounts]) =>
    [...amounts].map(([id, count]): Goods => {
      if (kind === GoodsKind.Currency) return [id, 0, count];
      return [kind === GoodsKind.Item ? ITEM : EQUIPMENT, id, count];
    }),
  );
}

/** So many times the same. */
export function times(goods: readonly Goods[], count: number): Goods[] {
  return goods.map(([type, id, each]) => [type, id, each * count]);
}

/** As messages carry them. */
export function structsOf(goods: readonly Goods[]) {
  return goods.map(([type, configId, num]) => ({ type, configId, num }));
}

function kindOf(type: number, id: number): GoodsKind {
  if (type === EQUIPMENT) return GoodsKind.Equipment;
  return type === ITEM && id >= FIRST_ITEM ? GoodsKind.Item : GoodsKind.Currency;
}
