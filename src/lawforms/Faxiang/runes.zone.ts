/*
 * Answers the requests that put runes into a form's slots, take them out, and merge them into
 * better kinds. Handlers look up the form's map from slot to rune id and do nothing if the form is
 * not there. Runes move between bag and map through `exchange`, and `merge` pays for each step of
 * merging, so both charge before they give. Changes to slots end with `tellStrength`; merging
 * touches the bag alone.
 */
import { type Goods, GoodsKind, ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { showGains } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import {
  CS_10413,
  CS_10415,
  CS_10417,
  CS_10419,
  CS_10421,
  SC_10414,
  SC_10416,
  SC_10418,
} from './Faxiang.messages';
import { formsOf } from './Faxiang.zone';

export default (zone: Zone): void => {
  zone.on(CS_10413, inlay);
  zone.on(CS_10415, (player, { lawFormId }) => {
    const runes = formsOf(player).get(lawFormId)?.runes;
    if (!runes) return;
    for (const part of [1, 2, 3, 4]) {
      // Takes the last held row of the part, so the table must list better runes later.
      const best = allRows('fxdw_618').findLast((rune) => rune.part === part && held(player, rune.id));
      // An empty slot counts as quality 0. Equal quality leaves the old rune in place.
      const former = table('fxdw_618')[runes.get(part) ?? 0]?.quality ?? 0;
      if (best && best.quality > former) exchange(player, runes, part, best.id);
    }
    const lawFromPosDaoInfo = [...runes].map(([pos, itemId]) => ({ pos, itemId }));
    player.send(SC_10416, { lawFormId, lawFromPosDaoInfo });
    tellStrength(player);
  });
  zone.on(CS_10417, (player, { lawFormId }) => {
    const runes = formsOf(player).get(lawFormId)?.runes;
    if (!runes) return;
    // Must run before `clear`, which empties the map it reads.
    player.grant([...runes.values()].map((rune): Goods => [ITEM, rune, 1]));
    runes.clear();
    player.send(SC_10418, { lawFormId });
    tellStrength(player);
  });
  zone.on(CS_10419, (player, { itemId, num }) => {
    if (!merge(player, itemId, num)) return;
    showGains(player, [[ITEM, itemId, num]], false);
    player.send(NProtoNum.SC_10420);
  });
  zone.on(CS_10421, (player) => {
    showGains(player, mergeAll(player), false);
    player.send(NProtoNum.SC_10422);
  });
};

const held = (player: Player, item: number) => player.zone.keeperOf(GoodsKind.Item).count(player, item);

function inlay(player: Player, { lawFormId, itemId, pos }: Of<typeof CS_10413>): void {
  const runes = formsOf(player).get(lawFormId)?.runes;
  // `exchange` stands last because it already charges; the rune must fit the slot before that.
  if (!runes || table('fxdw_618')[itemId]?.part !== pos || !exchange(player, runes, pos, itemId)) return;
  player.send(SC_10414, { lawFormId, itemId, pos });
  tellStrength(player);
}

/** The former rune comes back. */
function exchange(player: Player, runes: Map<number, number>, slot: number, rune: number): boolean {
  // Nothing has changed yet if this fails.
  if (!player.charge([[ITEM, rune, 1]])) return false;
  const former = runes.get(slot);
  if (former) player.grant([[ITEM, former, 1]]);
  runes.set(slot, rune);
  return true;
}

/** Makes so many of a kind out of the one before it. */
function merge(player: Player, wanted: number, count: number): boolean {
  // Skips rows without a next kind. At a cost of 3, making 2 takes 6 of the source.
  const source = allRows('fxdw_618').find(({ xj }) => xj && xj === wanted);
  if (!source || count < 1) return false;
  if (!player.charge([[ITEM, source.id, source.cost * count]])) return false;
  player.grant([[ITEM, wanted, count]]);
  return true;
}

/** Gives those that are new in the end: most go on into the next kind. */
function mergeAll(player: Player): Goods[] {
  const runes = allRows('fxdw_618');
  const before = runes.map(({ id }) => held(player, id));
  // Counts afresh at each kind, so runes just made are merged on: at a cost of 3, nine become
  // three, then one.
  for (const { xj, cost, id } of runes) {
    const count = cost ? Math.floor(held(player, id) / cost) : 0;
    if (count) merge(player, xj, count);
  }
  // Compares by position, so `before` must keep the order of `runes`.
  const gains = runes.map(({ id }, index): Goods => [ITEM, id, held(player, id) - (before[index] ?? 0)]);
  return gains.filter(([, , count]) => count > 0);
}
