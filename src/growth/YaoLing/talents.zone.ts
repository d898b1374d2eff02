/*
 * Answers a player's requests about the talents of spirits: locking one, rolling the unlocked ones
 * anew and buying the item that both goods and price are read for from a table row. A request that
 * does not fit ends without an answer, and payment comes before any change. Locks tie the two
 * spirit requests together, since a locked talent survives a refining and raises its price. Both
 * send the whole spirit back along with the player's resonances.
 */
import { ITEM, times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import { PRICES, Refining } from './refining';
import {
  CS_23905,
  CS_23907,
  CS_23913,
  type DemonSpiritEntryStruct,
  SC_23904,
  SC_23908,
} from './YaoLing.messages';
import { resonancesOf, spiritsOf } from './YaoLing.zone';

/** Of 100 rolls so many reach each quality or a better one, by the mode. */
const ODDS: Readonly<Record<number, readonly (readonly [quality: number, odds: number])[]>> = {
  [Refining.Normal]: [
    [3, 100],
    [4, 45],
    [5, 16],
    [6, 4],
    [7, 1],
  ],
  [Refining.Advanced]: [
    [4, 100],
    [5, 50],
    [6, 18],
    [7, 5],
  ],
};
/** The share of the highest value that a roll has at least. */
const LEAST = 0.3;

export default (zone: Zone): void => {
  zone.on(CS_23905, keep);
  zone.on(CS_23907, refine);
  zone.on(CS_23913, (player, { num }) => {
    const [[, item] = [], [currency = 0, , price = 0] = []] = rowIn(table('xtcs_206'), Constant.Offer).other;
    // An amount below 1 has to stop here, as it would make the price zero or negative.
    if (num < 1 || !item || !player.charge([[currency, 0, price * num]])) return;
    award(player, [[ITEM, item, num]], false);
  });
};

/** One talent stays free at least. */
function keep(player: Player, { id, pos, lock }: Of<typeof CS_23905>): void {
  const spirit = spiritsOf(player).get(id);
  const entry = spirit?.entryList.find((one) => one.pos === pos);
  const free = spirit?.entryList.filter((one) => !one.lock).length ?? 0;
  // With one talent free, a lock is refused, while unlocking still passes.
  if (!spirit || !entry?.ctId || (lock && free < 2)) return;
  entry.lock = Number(lock > 0);
  player.send(SC_23904, { struct: spirit, ...resonancesOf(player) });
}

function refine(player: Player, { id, type }: Of<typeof CS_23907>): void {
  const spirit = spiritsOf(player).get(id);
  const [price, extra] = PRICES[type] ?? [];
  const free = spirit?.entryList.filter(({ lock }) => !lock) ?? [];
  if (!spirit || !price || !extra || !free.length) return;
  const kept = spirit.entryList.length - free.length;
  // The extra goods are due once for each locked talent, so two locks cost the price and twice the
  // extra.
  if (!player.charge([...goodsIn(price), ...times(goodsIn(extra), kept)])) return;
  // The roll holds neither position nor lock, so both stay as they were.
  for (const entry of free) Object.assign(entry, roll(type));
  player.send(SC_23908, { struct: spirit, ...resonancesOf(player) });
  tellStrength(player);
}

function roll(mode: number): Partial<DemonSpiritEntryStruct> {
  const luck = 100 * Random.gInst().next();
  // The last odds above the luck win: in the normal mode 10 is below 100, 45 and 16 but not 4,
  // which gives quality 5.
  const [quality] = rowIn(ODDS, mode).findLast(([, odds]) => luck < odds) ?? [3];
  const talents = allRows('yltfct_268').filter((row) => row.quality === quality);
  const talent = Random.gInst().pick(talents);
  // With a highest value of 100, a draw of 0.5 gives 100 * (0.3 + 0.7 * 0.5) = 65.
  const attrValue = Math.ceil(talent.sxz * (LEAST + (1 - LEAST) * Random.gInst().next()));
  return { ctId: talent.id, pz: quality - 1, attrType: talent.sx, attrValue };
}
