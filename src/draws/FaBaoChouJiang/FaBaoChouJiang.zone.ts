/*
 * Answers the draw's requests on the server's side. Each player has a lasting wish and progress,
 * and a free draw that is renewed daily. A draw checks the wish, then takes the payment, then
 * rolls and awards, and reports the new state last; requests that fail a check end without an
 * answer from here.
 */
import { type Goods, ITEM } from '@zone/goods';
import { PackShop, packsOf } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import {
  CS_10351,
  CS_10353,
  CS_10355,
  SC_10350,
  SC_10352,
  SC_10354,
  SC_10356,
} from './FaBaoChouJiang.messages';

/**
 * Id of the price row in fblz_251.
 */
const PRICES = 101;
const GOAL = 1000;
const STEP = 10;
const SHARDS_OF_THE_WISH = 50;
const TEN = 2;

const draws = playerState(() => ({ wishWeaPonId: 0, progress: 0 }));
const today = dailyState(() => ({ freeNum: 1 }));
const packs = new PackShop(
  (player) => packsOf(player, allRows('fblzlb_251')),
  (player, pack) => player.send(SC_10356, { giftId: pack.id, buyNum: packs.countOf(player, pack) }),
);

export default (zone: Zone): void => {
  // The whole state goes out with each day, as the free draw and the pack counts may have changed.
  zone.onDay(tell);
  zone.on(CS_10351, wish);
  zone.on(CS_10353, draw);
  zone.on(CS_10355, (player, { giftId }) => packs.take(player, giftId));
  packs.serve(zone);
};

function tell(player: Player): void {
  player.send(SC_10350, {
    ...draws(player),
    ...today(player),
    weaponGiftInfo: packs.countsOf(player).map(([giftId, buyNum]) => ({ giftId, buyNum })),
  });
}

function wish(player: Player, { weaponId }: Of<typeof CS_10351>): void {
  // Unknown ids and artefacts that cannot be wished for leave the old wish in place.
  if (!table('fabao_250')[weaponId]?.xinyuan) return;
  draws(player).wishWeaPonId = weaponId;
  player.send(SC_10352, { weaponId });
}

function draw(player: Player, { opType }: Of<typeof CS_10353>): void {
  const { dcxh, scxh } = rowIn(table('fblz_251'), PRICES);
  const isTen = opType === TEN;
  // Stands before the payment, so a draw without a wish costs nothing.
  if (!draws(player).wishWeaPonId) return;
  // Only a single draw uses the free one; ten are paid in full even while it is left.
  if (!isTen && today(player).freeNum) today(player).freeNum--;
  else if (!player.charge(isTen ? scxh : dcxh)) return;
  award(
    player,
    Array.from({ length: isTen ? 10 : 1 }, () => drawnBy(player)),
  );
  player.send(SC_10354, { ...draws(player), ...today(player) });
}

function drawnBy(player: Player): Goods {
  const state = draws(player);
  state.progress += STEP;
  // Points are added first, so the draw that starts at 990 already grants the wish. Ten draws from
  // 950 grant it at the fifth and end at 50. Other draws pick from all artefacts, the wished one
  // included.
  if (state.progress < GOAL) return shards(Random.gInst().pick(allRows('fabao_250')), 1);
  state.progress -= GOAL;
  return shards(rowIn(table('fabao_250'), state.wishWeaPonId), SHARDS_OF_THE_WISH);
}

const shards = ({ item }: Row<'fabao_250'>, count: number): Goods => [ITEM, item, count];
