/*
 * Keeps the players' creatures in the zone: how far each has grown, the rewards and packs that go
 * with it, and the ranking by growth. The default function starts the activity and ties the
 * client's messages to their handlers. Feeding charges the food, adds the growth and sends the
 * whole state through tell, which claims, packs and switches use as well. Stages, places and
 * prizes are worked out anew from the growth and the present period's rows, so a creature's record
 * holds just growth and switches.
 */
import { activityState, periodOf, rowsNow, startActivity, tellActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { GoodsKind, ITEM } from '@zone/goods';
import { type Prize, payAtEnd, placeOf, type RankedPlace, rank } from '@zone/kit/ladder';
import { PackShop, packsOf } from '@zone/kit/PackShop';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_23867,
  CS_23869,
  CS_23871,
  CS_23879,
  CS_23881,
  SC_23810,
  SC_23868,
  SC_23872,
} from './NorthFish.messages';
import { hasWeekCard } from './shops/weekCard.zone';
import { TERM } from './term';

const { north_fish, NorthFish_duihuan } = UIConstEnum;
const PLACES = 100;
/**
 * The answer to a feeding carries one rate for each piece, so this also bounds the length of that
 * list.
 */
const MOST_FOOD = 10_000;
/** In hundredths; most feedings are as usual. */
const RATES = [100, 100, 100, 100, 100, 100, 100, 110, 110, 120];
/** Who has the week card is luckier. */
const RATES_WITH_CARD = [100, 100, 100, 100, 100, 110, 110, 110, 120, 150];
/** How much made-up players' creatures have grown with each of their levels. */
const GROWTH_A_LEVEL = 300;

const state = activityState(north_fish);
const creatures = state(() => ({ growth: 0, switches: { allIn1: 0, allIn2: 0 } }));
const steps = new Rewards({
  name: '成长奖励',
  state,
  // A step is reached from exactly its czz on: growth 500 reaches a row with czz 500, growth 499
  // does not.
  reachedBy: (player) =>
    rowsNow(player.zone, north_fish, allRows('bmyyjd_264'))
      .filter(({ czz }) => czz <= growthOf(player))
      .map(({ ID: id, reward }) => ({ id, reward })),
});
const gifts = new PackShop(
  (player) => packsOf(player, rowsNow(player.zone, north_fish, allRows('bmyylb_264'))),
  tell,
);

export default (zone: Zone): void => {
  startActivity(zone, north_fish, tell, TERM);
  zone.on(CS_23867, feed);
  zone.on(CS_23869, (player, { id }) => gifts.take(player, id));
  zone.on(CS_23871, tellRanks);
  // The state is sent again only if the claim went through.
  zone.on(CS_23879, (player, { id }) => {
    if (steps.claim(player, id)) tell(player);
  });
  zone.on(CS_23881, (player, { allIn1, allIn2 }) => {
    creatures(player).switches = { allIn1, allIn2 };
    tell(player);
  });
  gifts.serve(zone);
  // Places and prizes are handed over as functions, so they are worked out when called and not
  // while the zone is being set up.
  payAtEnd(
    zone,
    north_fish,
    '成长排行',
    () => ranksIn(zone),
    () => prizesIn(zone),
  );
};

export function growthOf(player: Player): number {
  return creatures(player).growth;
}

/** How far a creature of this growth has come, from stage 1 on. */
export function stageAt(zone: Zone, growth: number): number {
  // Relies on the rows standing in rising order of czz, since the last one reached wins. With czz
  // 0, 500 and 1200, growth 700 gives the jd of the second row. If no row is reached, the stage is
  // 1.
  return rowsNow(zone, north_fish, allRows('bmyyjd_264')).findLast(({ czz }) => czz <= growth)?.jd ?? 1;
}

function tell(player: Player): void {
  const { zone } = player;
  if (!periodOf(zone, north_fish)) return;
  const { growth, switches } = creatures(player);
  const [first] = ranksIn(zone);
  player.send(SC_23810, {
    qs: periodOf(zone, north_fish),
    growth,
    stageGetList: steps.claimedOf(player),
    ...switches,
    stage: stageAt(zone, growth),
    giftList: gifts.countsOf(player).map(([key, value]) => ({ key, value })),
    growthRank: first && entryOf(first),
  });
}

/** Takes one piece of food, or all that there is of its kind, up to as much as one answer can tell of. */
function feed(player: Player, { type, all }: Of<typeof CS_23867>): void {
  const food = rowsNow(player.zone, north_fish, allRows('bmtw_264')).find((row) => row.type === type);
  if (!food) return;
  const [[, id] = [ITEM, 0]] = food.cost;
  const held = player.zone.keeperOf(GoodsKind.Item).count(player, id);
  // Holding 12000 feeds 10000. Holding none still asks for one piece, which leaves the refusal to
  // charge below.
  const count = all ? Math.max(1, Math.min(held, MOST_FOOD)) : 1;
  if (!player.charge([[ITEM, id, count]])) return;
  const rates = hasWeekCard(player) ? RATES_WITH_CARD : RATES;
  const num = Array.from({ length: count }, () => Random.gInst().pick(rates));
  // Three pieces with dccz 10 at rates 100, 110 and 120 make 3300 / 100 = 33.
  const growth = num.reduce((sum, rate) => sum + rate * food.dccz, 0) / 100;
  // Has to be read before the growth is added, as the new stage is compared with it at the end.
  const stage = stageAt(player.zone, growthOf(player));
  creatures(player).growth += Math.round(growth);
  player.send(SC_23868, { qs: food.qs, type, num });
  tell(player);
  // A new stage opens a layer of the exchange.
  if (stageAt(player.zone, growthOf(player)) > stage) tellActivity(player, NorthFish_duihuan);
}

function prizesIn(zone: Zone): Prize[] {
  const rows = rowsNow(zone, north_fish, allRows('bmph_264'));
  return rows.map(({ pm: [first = 0, last = 0], sbtj: least, reward }) => {
    return { places: [first, last], least, reward };
  });
}

function ranksIn(zone: Zone): RankedPlace[] {
  // Inside ranksIn this hides the exported growthOf. A made-up player of level 40 counts as 40 *
  // 300 = 12000.
  const growthOf = (player: Player) =>
    isNeighbour(player) ? player.role.level * GROWTH_A_LEVEL : creatures(player).growth;
  return rank(zone.players, growthOf, prizesIn(zone)).filter((place) => place.rank <= PLACES);
}

const entryOf = ({ rank, value: num, player: { card: player } }: RankedPlace) => ({ rank, num, player });

function tellRanks(player: Player): void {
  const places = ranksIn(player.zone);
  // A rank of -1 means no place, and that includes places past the hundredth, which ranksIn has
  // dropped.
  player.send(SC_23872, { rankList: places.map(entryOf), rank: placeOf(places, player)?.rank ?? -1 });
}
