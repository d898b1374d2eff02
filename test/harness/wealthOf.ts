/*
 * Flattens items and currencies into one record, so that two moments can be compared. Currency
 * keys carry a prefix, which keeps them apart from item ids.
 */
import { GoodsKind } from '@zone/goods';
import type { Player } from '@zone/Player';
import { purseOf } from '@zone/purse';
import { table } from '@zone/tables';

/** How much a player has of every item and currency. */
export function wealthOf(player: Player): Readonly<Record<string, number>> {
  const items = player.zone.keeperOf(GoodsKind.Item);
  return Object.fromEntries([
    ...Object.keys(table('daoju_201')).map((id) => [id, items.count(player, Number(id))]),
    ...[...purseOf(player)].map(([id, amount]) => [`currency ${id}`, amount]),
  ]);
}
