import { activityState, periodOf, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { GoodsKind, ITEM } from '@zone/goods';
import { claimOnce } from '@zone/kit/claimOnce';
import { type Place, placeOf, rank } from '@zone/kit/ladder';
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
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

const { north_fish } = UIConstEnum;
const TERM = { days: 7, from: 36 };
const PLACES = 100;
/** In hundredths; most feedings are as usual. */
const RATES = [100, 100, 100, 100, 100, 100, 100, 110, 110, 120];
/** How much made-up players' creatures have grown with each of their levels. */
const GROWTH_A_LEVEL = 300;

const rowsNow = <T extends { readonly qs: number }>(zone: Zone, rows: Readonly<Record<number, T>>): T[] =>
  Object.values(rows).filter(({ qs }) => qs === periodOf(zone, north_fish));

const creatures = activityState(north_fish)(() => ({
  growth: 0,
  /** The steps whose rewards are claimed. */
  steps: [] as number[],
  switches: { allIn1: 0, allIn2: 0 },
}));
const gifts = new PackShop(({ zone }) => rowsNow(zone, table('bmyylb_264')));

export default (zone: Zone): void => {
  startActivity(zone, north_fish, tell, TERM);
  zone.onDay(tell);
  zone.on(CS_23867, feed);
  zone.on(CS_23869, (player, { id }) => {
    const gift = gifts.sell(player, id);
    if (gift) give(player, gift);
  });
  zone.on(CS_23871, tellRanks);
  zone.on(CS_23879, claimStep);
  zone.on(CS_23881, (player, { allIn1, allIn2 }) => {
    creatures(player).switches = { allIn1, allIn2 };
    tell(player);
  });
  gifts.sellIn(zone, give);
};

function tell(player: Player): void {
  const { zone } = player;
  if (!periodOf(zone, north_fish)) return;
  const { growth, steps, switches } = creatures(player);
  const [first] = ranksIn(zone);
  player.send(SC_23810, {
    ...{ qs: periodOf(zone, north_fish), growth, stageGetList: steps, ...switches },
    stage: rowsNow(zone, table('bmyyjd_264')).findLast(({ czz }) => czz <= growth)?.jd,
    giftList: rowsNow(zone, table('bmyylb_264')).map((gift) => ({
      key: gift.id,
      value: gifts.boughtOf(player, gift),
    })),
    growthRank: first && entryOf(first),
  });
}

/** Takes one piece of food, or all that there is of its kind. */
function feed(player: Player, { type, all }: Of<typeof CS_23867>): void {
  const food = rowsNow(player.zone, table('bmtw_264')).find((row) => row.type === type);
  if (!food) return;
  const [[, id] = [ITEM, 0]] = food.cost;
  const count = all ? Math.max(1, player.zone.keeperOf(GoodsKind.Item).count(player, id)) : 1;
  if (!player.charge([[ITEM, id, count]])) return;
  const num = Array.from({ length: count }, () => Random.gInst().pick(RATES));
  const growth = num.reduce((sum, rate) => sum + rate * food.dccz, 0) / 100;
  creatures(player).growth += Math.round(growth);
  player.send(SC_23868, { qs: food.qs, type, num });
  tell(player);
}

function give(player: Player, { reward }: Row<'bmyylb_264'>): void {
  award(player, reward);
  tell(player);
}

function claimStep(player: Player, { id }: Of<typeof CS_23879>): void {
  const { growth, steps } = creatures(player);
  const reached = rowsNow(player.zone, table('bmyyjd_264')).filter(
    ({ ID, czz }) => ID === id && czz <= growth,
  );
  if (
    claimOnce(
      player,
      steps,
      reached.map(({ ID, reward }) => ({ id: ID, reward })),
    )
  )
    tell(player);
}

function ranksIn(zone: Zone): Place[] {
  const growthOf = (player: Player) =>
    isNeighbour(player) ? player.role.level * GROWTH_A_LEVEL : creatures(player).growth;
  const prizes = rowsNow(zone, table('bmph_264')).map(
    ({ pm: [first = 0, last = 0], sbtj: least, reward }) => {
      return { places: [first, last] as const, least, reward };
    },
  );
  return rank(zone.players, growthOf, prizes).filter((place) => place.rank <= PLACES);
}

const entryOf = ({ rank, value: num, player: { card: player } }: Place) => ({ rank, num, player });

function tellRanks(player: Player): void {
  const places = ranksIn(player.zone);
  player.send(SC_23872, { rankList: places.map(entryOf), rank: placeOf(places, player)?.rank ?? -1 });
}
