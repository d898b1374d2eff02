/*
 * Answers a client's fishing messages: casts, rod stars, bait purchases, moves between waters,
 * fish levels, drift bottles and the pass. What lasts sits in `anglers`, what ends with the day in
 * `today`, and the month's points in `season`, from which the pass reads its progress. A handler
 * checks the request, charges for it where there is a price, then changes state and sends the new
 * values, so a failed check costs nothing. `tell` sends the whole picture, while the other replies
 * carry just what changed.
 */
import { type Goods, ITEM, times } from '@zone/goods';
import { keepTold } from '@zone/kit/keepTold';
import { Pass } from '@zone/kit/Pass';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { dailyState, monthlyState, playerState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { isWithinHours } from '@/core/time/isWithinHours';
import { Random } from '@/layer/Random';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { keepTasks, report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { scaled } from '@/tables/attributeLists';
import { PassKind } from '@/tables/PassKind';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_23101,
  CS_23105,
  CS_23107,
  CS_23109,
  CS_23111,
  CS_23113,
  SC_23100,
  SC_23102,
  SC_23104,
  SC_23106,
  SC_23108,
  SC_23110,
  SC_23114,
} from './ChuiDiao.messages';
import { Constant } from './constants';
import { BAIT, BAMBOO, Quality } from './fishes';

/**
 * The ids the client sends, and at the same time the positions of the bottles' hours in
 * `Constant.BottleHours`.
 */
const BOTTLES = [0, 1];
const NEW_DAY = 8;
const HIT = { experience: 25, points: 3, count: 2 };
const MISS = { experience: 10, points: 1, count: 1 };
/**
 * Weights count per fish, not per quality: `drawFish` enters a fish this many times, so two Fine
 * fishes and one Supreme make 105 entries, of which the Supreme one holds 5.
 */
const WEIGHTS: Readonly<Record<Quality, number>> = {
  [Quality.Fine]: 50,
  [Quality.Rare]: 30,
  [Quality.Epic]: 15,
  [Quality.Supreme]: 5,
};

/** In rows of the table of status texts. */
const [TOO_LOW, LATE] = [23_101, 23_102];

/**
 * `cast` enters a new fish at level 0; it counts as activated once `raiseOnce` brings it to level
 * 1.
 */
export const anglers = playerState(() => ({
  level: 1,
  experience: 0,
  area: 1,
  star: 0,
  /** The levels of all fishes that were caught. */
  fishes: new Map<number, number>(),
}));
const today = dailyState(() => ({ bought: 0, bottles: [] as number[] }));
/**
 * Uses the same monthly state as the pass below, so points and claims run over the same period.
 */
const season = monthlyState(() => ({ points: 0 }));

const offers = () => allRows('zl_010').filter(({ lx }) => lx === PassKind.ChuiDiao);

const pass = new Pass({
  name: '垂钓战令',
  state: monthlyState,
  pointsOf: (player) => season(player).points,
  offersFor: offers,
  // Paid rewards are keyed by the id of the first offer, the same id that `passOf` uses as the
  // track. Without an offer both fall back to 0.
  stepsFor() {
    const [{ id } = { id: 0 }] = offers();
    return allRows('cdzl_255').map(({ cs: at, reward: free, reward2 }) => {
      return { at, free, paid: { [id]: reward2 } };
    });
  },
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  keepTold(zone, () => bottlesIn(zone), tell);
  keepTasks(zone, UIConstEnum.chuidiao_zhutian, () =>
    allRows('cdcj_255').map(({ ID: id, kind, cs, reward }) => {
      // The last number in `cs` is the goal, which the achievement row also shows as its target;
      // an empty list gives 0.
      return { id, kind, goal: cs.at(-1) ?? 0, reward };
    }),
  );
  zone.on(CS_23101, cast);
  zone.on(NProtoNum.CS_23103, starRod);
  zone.on(CS_23105, buyBaits);
  zone.on(CS_23107, moveTo);
  zone.on(CS_23109, raise);
  zone.on(CS_23111, openBottle);
  zone.on(CS_23113, (player) => {
    if (pass.claim(player).length) tellPass(player);
  });
  pass.serve(zone, tellPass);
  strengthen(zone, UIConstEnum.chuidiao_zhutian, (player) =>
    [...anglers(player).fishes].map(([fish, level]) => scaled(rowIn(table('cdfish_255'), fish).sx, level)),
  );
};

function tell(player: Player): void {
  const { level, experience, area, star, fishes } = anglers(player);
  const { bought, bottles } = today(player);
  player.send(SC_23100, {
    lv: level,
    exp: experience,
    waterArea: area,
    rodStar: star,
    lureBuyNum: bought,
    lureList: levelsOf(fishes),
    showList: bottlesIn(player.zone),
    bottleList: bottles,
    tokenInfo: passOf(player),
  });
}

/** A bottle drifts by from its first free hour until the day ends. */
function bottlesIn({ calendar }: Zone): number[] {
  // `secondsTo` counts towards the next time an hour comes round. With a first hour of 12, at 10
  // o'clock it is 2 hours off and hour 8 is 22, so the bottle is hidden; at 14 o'clock they are 22
  // and 18 hours off, so it drifts.
  return BOTTLES.filter((bottle) => {
    const [first = 0] = hoursOf(bottle) ?? [];
    return calendar.secondsTo(first) > calendar.secondsTo(NEW_DAY);
  });
}

const hoursOf = (bottle: number) => rowIn(table('xtcs_206'), Constant.BottleHours).other[bottle];

const levelsOf = (fishes: ReadonlyMap<number, number>) => [...fishes].map(([key, value]) => ({ key, value }));

function passOf(player: Player) {
  const [{ id: qs } = { id: 0 }] = offers();
  // The pass remembers claimed steps by their points, `cs`, while the message wants row ids.
  // Without a track this gives the free rewards.
  const idsOf = (track?: number) => {
    const claimed = pass.claimedOf(player, track);
    return allRows('cdzl_255').flatMap(({ id, cs }) => (claimed.includes(cs) ? id : []));
  };
  return {
    qs,
    token: Number(pass.isOpen(player, qs)),
    num: season(player).points,
    freeList: idsOf(),
    buyList: idsOf(qs),
    tokenTime: player.zone.calendar.monthEnd,
  };
}

function tellPass(player: Player): void {
  player.send(SC_23114, { tokenInfo: passOf(player) });
}

/** A miss brings a fish as well, but less of everything. */
function cast(player: Player, { lures }: Of<typeof CS_23101>): void {
  if (!player.charge([[ITEM, BAIT, 1]])) return;
  const angler = anglers(player);
  const { experience, points, count } = lures ? HIT : MISS;
  const fish = drawFish(angler.area);
  const [[type, item] = [ITEM, BAIT]] = fish.item;
  // `jcbl` is in ten-thousandths: 2500 would give one extra item in a quarter of the casts.
  const isLucky = 10_000 * Random.gInst().next() < (table('cdyg_255')[angler.star]?.jcbl ?? 0);
  const bamboo: Goods[] = lures > 0 ? [[ITEM, BAMBOO, 1]] : [];
  award(player, [[type, item, count + Number(isLucky)], ...bamboo], false);
  // Sent ahead of the catch, so that the client knows the new fish before `SC_23102` ends its
  // wait.
  if (!angler.fishes.has(fish.ID)) {
    angler.fishes.set(fish.ID, 0);
    player.send(SC_23110, { lureList: levelsOf(angler.fishes) });
  }
  season(player).points += points;
  const up = Number(learn(angler, experience));
  player.send(SC_23102, {
    lv: angler.level,
    exp: angler.experience,
    num: season(player).points,
    up,
    fishId: item,
  });
  report(player, TaskKind.CatchFish);
}

function drawFish(area: number): Row<'cdfish_255'> {
  const fishes = allRows('cdfish_255').filter(({ sy }) => sy === area);
  return Random.gInst().pick(fishes.flatMap((fish) => Array<typeof fish>(WEIGHTS[fish.pz]).fill(fish)));
}

/** Whether that has brought a new level. At the last one the bar stays full. */
function learn(angler: ReturnType<typeof anglers>, experience: number): boolean {
  const needed = table('cdlv_255')[angler.level]?.exp ?? 0;
  const learnt = angler.experience + experience;
  // With 100 needed, 90 held and 25 gained, the level rises and 15 carry over. Without a next
  // level the 115 are cut to 100. One call brings at most one level, and a surplus beyond that
  // counts at the next catch.
  const hasRisen = learnt >= needed && table('cdlv_255')[angler.level + 1] !== undefined;
  angler.experience = hasRisen ? learnt - needed : Math.min(learnt, needed);
  angler.level += Number(hasRisen);
  return hasRisen;
}

function starRod(player: Player): void {
  const angler = anglers(player);
  const row = table('cdyg_255')[angler.star];
  // The row of the present star holds the price of the next one, so the last row has nothing to
  // sell. `charge` stands last because it takes the goods.
  if (!row || !table('cdyg_255')[angler.star + 1] || !player.charge(row.reduce)) return;
  angler.star++;
  player.send(SC_23104, { rodStar: angler.star });
  report(player, TaskKind.StarRod);
}

function buyBaits(player: Player, { buyNum }: Of<typeof CS_23105>): void {
  const day = today(player);
  // Zero and negative numbers stop here, before they could reach the price. With 8 bought and a
  // limit of 10, asking for 3 fails as a whole rather than giving 2.
  if (buyNum < 1 || day.bought + buyNum > numberIn(Constant.BaitsADay)) return;
  if (!player.charge(times(goodsIn(Constant.BaitPrice), buyNum))) return;
  day.bought += buyNum;
  award(player, [[ITEM, BAIT, buyNum]], false);
  player.send(SC_23106, { lureBuyNum: day.bought });
}

function moveTo(player: Player, { waterArea }: Of<typeof CS_23107>): void {
  const angler = anglers(player);
  const row = table('cdsy_255')[waterArea];
  // An area that is not in the table gets the same refusal as one that is still locked.
  if (!row || row.cdlv > angler.level) {
    player.refuse(TOO_LOW);
    return;
  }
  angler.area = waterArea;
  player.send(SC_23108, { waterArea });
}

/** One level of a fish, or all that can be had in a water area. */
function raise(player: Player, { fishId }: Of<typeof CS_23109>): void {
  const { fishes } = anglers(player);
  if (fishId > 0) raiseOnce(player, table('cdfish_255')[fishId]);
  else {
    // A negative id names an area: -2 raises the fishes of area 2.
    const area = allRows('cdfish_255').filter(({ sy }) => sy === -fishId);
    // Testing `canPay` first ends the loop without trying a charge that would fail; `raiseOnce`
    // ends it at the cap. A fish is raised as far as it goes before the next one gets its turn.
    for (const fish of area) while (player.canPay(fish.item) && raiseOnce(player, fish));
  }
  tellStrength(player);
  player.send(SC_23110, { lureList: levelsOf(fishes) });
}

function raiseOnce(player: Player, fish: Row<'cdfish_255'> | undefined): boolean {
  const { fishes } = anglers(player);
  const level = (fish && fishes.get(fish.ID)) ?? 0;
  // Caps are listed by quality from Fine on, the cap itself second in its entry. Without an entry
  // the fish cannot be raised.
  const cap = fish && rowIn(table('xtcs_206'), Constant.LevelCaps).other[fish.pz - Quality.Fine]?.[1];
  if (!fish || !cap || level >= cap || !player.charge(fish.item)) return false;
  fishes.set(fish.ID, level + 1);
  if (!level) report(player, TaskKind.ActivateFish);
  return true;
}

function openBottle(player: Player, { bottleId }: Of<typeof CS_23111>): void {
  const { bottles } = today(player);
  if (!bottlesIn(player.zone).includes(bottleId) || bottles.includes(bottleId)) {
    player.refuse(LATE);
    return;
  }
  // Inside its hours the bottle is free; later in the day it costs `Constant.LatePrice`.
  const isFree = isWithinHours(player.zone.time, hoursOf(bottleId));
  if (!isFree && !player.charge(goodsIn(Constant.LatePrice))) return;
  bottles.push(bottleId);
  award(player, [[ITEM, BAIT, numberIn(Constant.BaitsInBottle)]], false);
  tell(player);
}
