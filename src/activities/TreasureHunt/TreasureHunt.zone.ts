/*
 * Runs the zone's side of the hunt: it keeps each player's floor, broken eggs, choices and
 * payments, and answers the client's messages. A smash ends in isCleared, which opens the way for
 * goUp and counts towards the floor rewards. Rewards, gifts, pass and ranking take their rows from
 * the tables of the current period and read the same hunt state. Handlers that change something
 * mostly finish with tell, which sends the full state; smashAll and the pass claim send a shorter
 * message of their own.
 */
import { activityState, beginOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Goods } from '@zone/goods';
import { type Prize, payAtEnd, placeOf, type RankedPlace, rank } from '@zone/kit/ladder';
import { PackShop } from '@zone/kit/PackShop';
import { Pass } from '@zone/kit/Pass';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import { keepTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  CS_23201,
  CS_23203,
  CS_23205,
  CS_23207,
  CS_23209,
  CS_23211,
  CS_23213,
  CS_23215,
  CS_23217,
  SC_23200,
  SC_23202,
  SC_23210,
  SC_23216,
  SC_23218,
} from './TreasureHunt.messages';

const { treasure_hunt, treasure_task, treasure_rechage, treasure_zl } = UIConstEnum;
/**
 * Shared by the hunt and its three tabs, so that they open and close together.
 */
const TERM = { days: 5, from: 4 };
const EGGS = 20;
const DAILY = 1;

/** What an egg holds. */
const FINDS: readonly Goods[] = [
  [JADE, 0, 10],
  [STONES, 0, 5000],
  [1, 1001, 2],
  [1, 1145, 1],
  [1, 1120, 1],
  [1, 1124, 1],
];

/**
 * The hunts and the claims of floors, goals and pass are all built on this one state of the
 * activity.
 */
const state = activityState(treasure_hunt);
const hunts = state(() => ({
  floor: 1,
  /** The egg with the way up. */
  way: Random.gInst().pick(Array.from({ length: EGGS }, (_, index) => index)),
  smashed: [] as number[],
  chosen: new Map<number, number>(),
  charge: 0,
}));

/** For the floors that are cleared. Who has chosen no grand reward gets the first one of its pool. */
const floors = new Rewards({
  name: '寻宝层数奖励',
  state,
  // A row counts once its floor is left or, while the player is still on it, once the egg with the
  // way up is broken. On the highest floor, which goUp does not let anyone leave, the second case
  // is the one that pays.
  reachedBy(player) {
    const { floor, chosen } = hunts(player);
    return rowsNow(player.zone, treasure_hunt, allRows('lytbcsjl_617'))
      .filter(({ cs }) => cs < floor || (cs === floor && isCleared(player)))
      .map(({ key: id, type, reward }) => {
        // In this table cs is no floor number: it names the pool, matched against the floor row's
        // type. An empty pool adds nothing to the fixed reward.
        const pool = allRows('lytbzxjc_617').filter(({ cs }) => cs === type);
        const prize = pool.find(({ key }) => key === chosen.get(id)) ?? pool[0];
        return { id, reward: [...reward, ...(prize?.reward ?? [])] };
      });
  },
});

/** For what was paid. */
const goals = new Rewards({
  name: '寻宝充值',
  state,
  // Paying exactly the amount of a goal reaches it.
  reachedBy: (player) =>
    rowsNow(player.zone, treasure_hunt, allRows('lytblc_617'))
      .filter(({ jcz }) => jcz <= hunts(player).charge)
      .map(({ key: id, reward }) => ({ id, reward })),
});

const gifts = new PackShop(
  ({ zone }) =>
    rowsNow(zone, treasure_hunt, allRows('lytbdb_617')).map(
      ({ key: id, type, cs: limit, czid: product, item: cost, reward }) => {
        // The limit of a daily gift counts within one opening day. Any other gift has the
        // beginning of the hunt as its period, which stays the same until the end.
        const period = type === DAILY ? zone.calendar.openDays : beginOf(zone, treasure_hunt);
        return { id, limit, period, product, cost, reward };
      },
    ),
  tell,
);

const offersFor = ({ zone }: Player) =>
  rowsNow(zone, treasure_hunt, allRows('zl_010')).filter(({ lx }) => lx === PassKind.TreasureHunt);

/**
 * The floor itself is the score: a step at 10 is reached on arriving at floor 10, before that
 * floor is cleared.
 */
const pass = new Pass({
  name: '寻宝战令',
  state,
  pointsOf: (player) => hunts(player).floor,
  offersFor,
  stepsFor(player) {
    // Without an offer the id becomes 0. passOf derives it the same way, and the two must agree,
    // because the paid track is kept under this id.
    const [{ id } = { id: 0 }] = offersFor(player);
    return rowsNow(player.zone, treasure_hunt, allRows('lytbzl_617')).map(
      ({ cs: at, reward1: free, reward2 }) => {
        return { at, free, paid: { [id]: reward2 } };
      },
    );
  },
});

export default (zone: Zone): void => {
  startActivity(zone, treasure_hunt, tell, TERM);
  // The tabs need no message of their own here, since tell already carries their share of the
  // state.
  for (const tab of [treasure_task, treasure_rechage, treasure_zl]) startActivity(zone, tab, () => {}, TERM);
  keepTasks(zone, treasure_task, tasksNow, { isDaily: true });
  // Ladder and prizes are passed as functions, so they are worked out when asked for and not at
  // the zone's start.
  payAtEnd(
    zone,
    treasure_hunt,
    '寻宝排行',
    () => ladderIn(zone),
    () => prizesIn(zone),
  );
  zone.on(CS_23201, smashOne);
  zone.on(CS_23203, choose);
  zone.on(CS_23205, goUp);
  zone.on(CS_23207, claimFloor);
  zone.on(CS_23209, tellRanks);
  zone.on(CS_23211, (player, { cfgId }) => gifts.take(player, cfgId));
  zone.on(CS_23213, (player, { cfgId }) => {
    if (goals.claim(player, cfgId)) tell(player);
  });
  // One claim takes what is ready on the pass. If that is nothing, no answer goes out; otherwise
  // the token alone is sent.
  zone.on(CS_23215, (player) => {
    if (pass.claim(player).length) player.send(SC_23216, { token: passOf(player) });
  });
  zone.on(CS_23217, smashAll);
  zone.onPayment((player, { price }) => {
    // Payments made while no hunt is running do not count towards its goals.
    if (!periodOf(zone, treasure_hunt)) return;
    hunts(player).charge += price;
    tell(player);
  });
  pass.serve(zone, tell);
  gifts.serve(zone);
};

/**
 * As smash refuses every egg after this one, a cleared floor can still have whole eggs.
 */
const isCleared = (player: Player) => hunts(player).smashed.includes(hunts(player).way);

/**
 * The goal is the first number in cs, or 1 if the list is empty.
 */
function tasksNow({ zone }: Player) {
  return rowsNow(zone, treasure_hunt, allRows('lytbmrrw_617')).map(
    ({ key: id, type1: kind, cs: [goal = 1], reward }) => {
      return { id, kind, goal, reward };
    },
  );
}

function tell(player: Player): void {
  const { floor, smashed, chosen, charge } = hunts(player);
  // The message holds lists of key and value, so maps are unrolled into that form.
  const asPairs = (counts: Iterable<[number, number]>) => [...counts].map(([key, value]) => ({ key, value }));
  player.send(SC_23200, {
    qs: periodOf(player.zone, treasure_hunt),
    actId: treasure_hunt,
    cs: floor,
    posList: smashed,
    next: Number(isCleared(player)),
    zxCfgList: asPairs(chosen),
    charge,
    csRewardList: floors.claimedOf(player),
    lbRewardList: asPairs(gifts.countsOf(player)),
    lcRewardList: goals.claimedOf(player),
    token: passOf(player),
  });
}

/** One hammer, one egg; nothing happens without either. */
function smash(player: Player, position: number): Goods | undefined {
  const { smashed } = hunts(player);
  const isWhole = position >= 0 && position < EGGS && !smashed.includes(position);
  const price = goodsIn(Constant.Hammer);
  // The order matters: charge comes last and takes the hammer, so a wrong position, a broken egg,
  // a cleared floor or a finished hunt costs nothing.
  if (!isWhole || isCleared(player) || !periodOf(player.zone, treasure_hunt) || !player.charge(price)) return;
  smashed.push(position);
  return Random.gInst().pick(FINDS);
}

function smashOne(player: Player, { pos }: Of<typeof CS_23201>): void {
  const find = smash(player, pos);
  if (!find) return;
  award(player, [find], false);
  // This goes out before tell. The client appends pos to its list here and then has the list
  // replaced by the full state; the other way round, the egg would be listed twice.
  player.send(SC_23202, { pos, next: Number(isCleared(player)) });
  tell(player);
}

/**
 * Tries positions 0 to 19 in order and lets smash refuse. With the way up in egg 7 and none
 * broken, eggs 0 to 7 go for eight hammers; with three hammers, eggs 0 to 2.
 */
function smashAll(player: Player): void {
  const finds = Array.from({ length: EGGS }, (_, position) => smash(player, position)).filter(
    (find) => !!find,
  );
  award(player, finds, false);
  // Carries the whole list, not just the new eggs, and is sent even if no egg broke.
  player.send(SC_23218, { next: Number(isCleared(player)), posList: hunts(player).smashed });
}

function goUp(player: Player): void {
  const hunt = hunts(player);
  // The last row is taken as the highest floor. Without rows the top is 0 and nobody climbs.
  const top = rowsNow(player.zone, treasure_hunt, allRows('lytbcsjl_617')).at(-1)?.cs ?? 0;
  if (!isCleared(player) || hunt.floor >= top) return;
  // Scales a fraction to a position: 0.37 times 20 is 7.4, which gives egg 7.
  const way = Math.floor(Random.gInst().next() * EGGS);
  // The floor, its eggs and the way change together; choices and payments stay, since they belong
  // to the whole hunt.
  Object.assign(hunt, { floor: hunt.floor + 1, smashed: [], way });
  tell(player);
}

function choose(player: Player, { csCfgId, zxCfgId }: Of<typeof CS_23203>): void {
  const floor = table('lytbcsjl_617')[csCfgId];
  const prize = table('lytbzxjc_617')[zxCfgId];
  // The prize must come from the pool of this floor, and a claimed floor keeps its choice. An
  // unknown prize fails the same comparison. The floor need not be reached yet, so choosing ahead
  // is possible.
  if (!floor || prize?.cs !== floor.type || floors.claimedOf(player).includes(csCfgId)) return;
  hunts(player).chosen.set(csCfgId, zxCfgId);
  tell(player);
}

/**
 * Insists on a choice made by the player, although the rewards themselves would fall back to the
 * first of the pool.
 */
function claimFloor(player: Player, { csCfgId }: Of<typeof CS_23207>): void {
  if (hunts(player).chosen.has(csCfgId) && floors.claim(player, csCfgId)) tell(player);
}

function prizesIn(zone: Zone): Prize[] {
  // One number in mc stands for a single place: [4] becomes 4 to 4, while [4, 10] covers the
  // range.
  return rowsNow(zone, treasure_hunt, allRows('lytbphjc_617')).map(
    ({ mc: [first = 0, last = first], ...row }) => {
      return { places: [first, last], least: row.ml2, reward: row.reward };
    },
  );
}

/** Whoever has left the first floor. */
function ladderIn(zone: Zone): RankedPlace[] {
  // Neighbours get a floor from their level, five levels to a floor and rounded up: level 23
  // stands on floor 5.
  const floorOf = (one: Player) => (isNeighbour(one) ? Math.ceil(one.role.level / 5) : hunts(one).floor);
  const climbers = zone.players.filter((one) => floorOf(one) > 1);
  return rank(climbers, floorOf, prizesIn(zone));
}

function tellRanks(player: Player): void {
  const ladder = ladderIn(player.zone);
  // The rank stays undefined for a player who is not on the ladder.
  player.send(SC_23210, {
    rank: placeOf(ladder, player)?.rank,
    rankList: ladder.map((place) => ({ rank: place.rank, cs: place.value, player: place.player.card })),
  });
}

function passOf(player: Player) {
  const [{ id } = { id: 0 }] = offersFor(player);
  const steps = rowsNow(player.zone, treasure_hunt, allRows('lytbzl_617'));
  // The pass remembers claims by floor, but the client compares row keys, so floors are turned
  // into keys here. Without a track this asks for the free one.
  const claimed = (track?: number) => {
    const floors = pass.claimedOf(player, track);
    return steps.filter(({ cs }) => floors.includes(cs)).map(({ key }) => key);
  };
  return { buy: Number(pass.isOpen(player, id)), freeList: claimed(), buyList: claimed(id) };
}
