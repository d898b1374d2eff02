import { dailyPrivilege } from '@zone/core/role';
import { times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { keepHatched } from '@/pets/FuSangShu/FuSangShu.zone';
import { collected, grantPets, isEvolved, petsOf } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { Constant } from './constants';
import { CS_803, CS_805, HatchPayment, type RewardStruct, SC_802, SC_804 } from './FuHua.messages';
import { IncubationType } from './IncubationType';

type Pet = Row<'yishou_209'>;

const { Advanced, CampXuanyuan, CampGuShen, Points } = IncubationType;
const NEEDS_PRIVILEGE = 80401;
const CHAOS = 5;
/** The tutorial looks for it. */
const FIRST_OF_MANY = 304060;
/** Further than a newcomer's pets are by then. Who has grown for long gets no riches by letting a pet begin anew. */
const MOST_LEVELS_GIVEN = 25;
/** Out of a hundred hatches, by star. */
const SHARES: readonly (readonly [star: number, share: number])[] = [
  [5, 10],
  [4, 30],
  [3, 60],
];
/** Points bring none of three stars. */
const SHARES_FOR_POINTS: typeof SHARES = [
  [5, 50],
  [4, 50],
];

const nest = playerState(() => ({
  /** The days on which the free hatch was taken, and on which the client heard of it. */
  freeTaken: 0,
  told: 0,
  hasHatchedOne: false,
  hasHatchedMany: false,
}));

export default (zone: Zone): void => {
  zone.onEnter(tellFree);
  zone.onBeat((player) => {
    if (nest(player).told !== zone.calendar.openDays) tellFree(player);
  });
  zone.on(CS_803, hatch);
  zone.on(CS_805, (player, { count }) => {
    const { dan_daoju: eggs, dan_huobi: price } = rowIn(table('fuhua_211'), Advanced);
    if (count > 0 && player.charge(times(price, count))) award(player, times(eggs, count), false);
  });
};

function tellFree(player: Player): void {
  nest(player).told = player.zone.calendar.openDays;
  player.send(SC_802, { recruitData: [{ type: Advanced, leftFreeCount: freeCountOf(player) }] });
}

function freeCountOf(player: Player): number {
  return Number(nest(player).freeTaken !== player.zone.calendar.openDays);
}

function hatch(player: Player, request: Of<typeof CS_803>): void {
  const { type, count } = request;
  const row = table('fuhua_211')[type];
  if (!row || (count !== 1 && count !== row.lianchou)) return;
  if (type === Points && !dailyPrivilege(player).isBought) player.refuse(NEEDS_PRIVILEGE);
  else if (pay(player, request)) give(player, type, count);
}

function pay(player: Player, { type, count, costType }: Of<typeof CS_803>): boolean {
  if (type === Advanced && count === 1 && freeCountOf(player)) {
    nest(player).freeTaken = player.zone.calendar.openDays;
    return true;
  }
  const { dan_daoju, dan_huobi } = rowIn(table('fuhua_211'), type);
  const price = costType === HatchPayment.Eggs ? dan_daoju : dan_huobi;
  return price.length > 0 && player.charge(times(price, count));
}

function give(player: Player, type: IncubationType, count: number): void {
  const kinds = Array.from({ length: count }, () => draw(type));
  const isSurprise = type === Advanced && surprise(player, kinds);
  const extras = times(rowIn(table('fuhua_211'), type).wupin, count);
  const known = new Set(collected(player).keys());
  const rewards: RewardStruct[] = [
    ...kinds.map((configId, index) => {
      const isNew = !known.has(configId) && kinds.indexOf(configId) === index;
      return { item: { type: 1, configId, num: 1 }, isNewOne: Number(isNew) };
    }),
    ...extras.map(([kind, configId, num]) => ({ item: { type: kind, configId, num }, isNewOne: 0 })),
  ];
  // Else who fills his team with the rarest pets would weaken it.
  const level = isSurprise ? Math.min(bestLevelOf(player), MOST_LEVELS_GIVEN) : 1;
  grantPets(player, keepHatched(player, kinds), level);
  player.grant(extras);
  player.send(SC_804, { type, freeNum: type === Advanced ? freeCountOf(player) : 0, rewards });
  report(player, TaskKind.Hatch, count);
}

/** A player's first hatches are no matter of luck. Tells whether this is one. */
function surprise(player: Player, kinds: number[]): boolean {
  const past = nest(player);
  const isFirst = kinds.length > 1 ? !past.hasHatchedMany : !past.hasHatchedOne;
  if (!isFirst) return false;
  if (kinds.length > 1) {
    kinds.splice(-2, 1, FIRST_OF_MANY);
    past.hasHatchedMany = true;
  } else {
    const third = rowIn(table('xtcs_206'), Constant.FirstPets).other[0]?.[2];
    if (third) kinds.splice(0, 1, third);
    past.hasHatchedOne = true;
  }
  return true;
}

const bestLevelOf = (player: Player) => Math.max(...[...petsOf(player).values()].map(({ level }) => level));

/** A kind by the chances of an egg. */
export function draw(type: IncubationType): number {
  const shares = type === Points ? SHARES_FOR_POINTS : SHARES;
  let luck = Random.gInst().next() * 100;
  const [star] = shares.find(([, share]) => {
    luck -= share;
    return luck < 0;
  }) ?? [0];
  const pets = allRows('yishou_209').filter((pet) => pet.star === star && hatches(pet, type));
  return Random.gInst().pick(pets).ID;
}

/** Each camp has eggs of its own; nothing hatches chaos, nor what has evolved. */
function hatches({ ID, zhenying }: Pet, type: IncubationType): boolean {
  if (isEvolved(ID)) return false;
  const isOfOneCamp = type >= CampXuanyuan && type <= CampGuShen;
  return isOfOneCamp ? zhenying === type - CampXuanyuan + 1 : zhenying !== CHAOS;
}
