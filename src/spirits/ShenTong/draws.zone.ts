/*
 * Charges for draws of goods, rolls the prizes and sends the player the new state. The wish and
 * the countdown to it are kept per player; a wish has to be set before the Tianshu pool can be
 * drawn from. Draws can also be bought, and a separate shop of packs keeps its own counts, which
 * are sent along with the countdown.
 */
import { type Goods, times } from '@zone/goods';
import { PackShop, packsOf } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import {
  CS_31907,
  CS_31911,
  CS_31913,
  CS_31915,
  Pool,
  SC_31908,
  SC_31910,
  SC_31916,
} from './ShenTong.messages';

/** After so many draws without it the wish comes true. */
const SURE = 50;
const COUNTS = [1, 10];

/**
 * A wishId of 0 means that none is chosen yet, and draw refuses the Tianshu pool until then.
 */
const draws = playerState(() => ({ wishId: 0, baoDiNum: SURE }));
const packs = new PackShop(
  (player) => packsOf(player, allRows('styxlb_266')),
  (player) => player.send(SC_31916, { buyMap: buyMapOf(player) }),
);

export default (zone: Zone): void => {
  zone.onDay(tellDraws);
  zone.on(CS_31907, wish);
  zone.on(CS_31911, draw);
  zone.on(CS_31913, buyDraws);
  zone.on(CS_31915, (player, { giftId }) => packs.take(player, giftId));
  packs.serve(zone);
};

function tellDraws(player: Player): void {
  player.send(SC_31910, { ...draws(player), buyMap: buyMapOf(player) });
}

/**
 * Only rows with sfxy can be wished for. A new wish leaves baoDiNum as it is, so the progress
 * carries over.
 */
function wish(player: Player, { wishId }: Of<typeof CS_31907>): void {
  if (!table('styxjc_266')[wishId]?.sfxy) return;
  draws(player).wishId = wishId;
  player.send(SC_31908, draws(player));
}

function draw(player: Player, { type, count }: Of<typeof CS_31911>): void {
  const pool = table('styx_266')[type];
  if (!pool || !COUNTS.includes(count) || (type === Pool.Tianshu && !draws(player).wishId)) return;
  // Charged after the checks and before any roll, so a player who cannot pay loses nothing from
  // the countdown.
  if (!player.charge(times(pool.dcxh, count))) return;
  award(player, Array.from({ length: count }, () => prizeOf(player, type)).flat());
  tellDraws(player);
}

function prizeOf(player: Player, pool: Pool): readonly Goods[] {
  const state = draws(player);
  // The pool is compared first, so that draws from other pools do not lower the countdown. With 3
  // left, a draw of ten gives the wish as its third prize, starts again at 50 and ends at 43.
  if (pool === Pool.Tianshu && --state.baoDiNum === 0) {
    state.baoDiNum = SURE;
    return rowIn(table('styxjc_266'), state.wishId).reward;
  }
  return Random.gInst().pick(allRows('styxjc_266')).reward;
}

function buyDraws(player: Player, { buyCount }: Of<typeof CS_31913>): void {
  const [pack, price] = goodsIn(Constant.PackOfDraws);
  // A count that is fractional, below 1 or too large to be exact is dropped before it multiplies
  // the price.
  if (!pack || !price || !Number.isSafeInteger(buyCount) || buyCount < 1) return;
  if (player.charge(times([price], buyCount))) award(player, times([pack], buyCount), false);
}

function buyMapOf(player: Player) {
  return packs.countsOf(player).map(([key, value]) => ({ key, value }));
}
