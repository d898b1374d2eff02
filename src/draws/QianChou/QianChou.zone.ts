import { endOf, startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { times } from '@zone/goods';
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { grantPets } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import { claimTasks, keepTasks, tellTasks } from '@/player/Task/taskBook.zone';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { draw } from '../FuHua/FuHua.zone';
import { IncubationType } from '../FuHua/IncubationType';
import type { SaveRewardInfo } from './FiveQianChou.messages';
import {
  CS_22801,
  CS_22803,
  CS_22805,
  CS_22807,
  SC_22800,
  SC_22802,
  SC_22804,
  SC_22806,
  SC_22808,
} from './TianMingQianChou.messages';

/** What a player has drawn, until he claims one of the results. */
export interface Round {
  readonly saved: SaveRewardInfo[];
  /** The result that waits to take the place of another. */
  pending: number[];
  left: number;
  claimed: number;
}

const { TianMingQianChou, FuYunQianChou } = UIConstEnum;
const PETS = 10;
const PLACES = 4;
const NONE_LEFT = 24902;
const CLAIMED = 24903;
const TIME_IS_UP = 24904;

const DAYS = 3;
/** The server's day on which each event begins. */
const FIRST_DAYS = [
  [TianMingQianChou, 8],
  [FuYunQianChou, 11],
] as const;
/** One of the events counts no draws: nobody comes to an end of these. */
const DRAWS: Readonly<Record<number, number>> = { [TianMingQianChou]: 9999, [FuYunQianChou]: 100 };

/** A player's day in an announced event: who has claimed can begin another round when the time of this one is up. */
interface EventDay {
  round: Round;
  /** An hour after the round's first draw. */
  end: number;
  /** Further rounds that cost nothing. */
  free: number;
  /** The round is one of those that were paid for; claiming its result uses it up. */
  isPaid: boolean;
}

const days = dailyState(
  () => new Map<number, EventDay>(),
  (player, events) => {
    // A round that was paid for still waits.
    const ended = [...events.values()].filter(({ isPaid }) => !isPaid);
    mailEggs(player, ended.filter(({ round }) => round.saved.length && !round.claimed).length);
  },
);
/** By event: the rounds that were paid for. They wait until their player has the time. */
const paidRounds = playerState(() => new Map<number, number>());

export default (zone: Zone): void => {
  for (const [id, from] of FIRST_DAYS)
    startActivity(zone, id, (player) => tell(player, id), { days: DAYS, from });
  zone.onBeat((player) => {
    for (const [id] of FIRST_DAYS) if (!endOf(zone, id)) payBack(player, id);
  });
  keepTasks(zone, FuYunQianChou, () => allRows('fyqc_252').map(taskOf), { isDaily: true });

  zone.on(CS_22801, (player, { actId }) => {
    const day = dayOf(player, actId);
    const gid = day && drawInTime(player, actId, day);
    if (gid) player.send(SC_22802, { actId, lotteryNum: day.round.left, gid });
  });
  zone.on(CS_22803, (player, { actId, index }) => {
    const day = dayOf(player, actId);
    if (day && replaceIn(day.round, index)) player.send(SC_22804, { actId, index });
  });
  zone.on(CS_22805, (player, { actId, index }) => {
    const day = dayOf(player, actId);
    if (!day || !claimIn(player, day.round, index)) return;
    if (day.isPaid) addPaidRounds(player, actId, -1);
    day.isPaid = false;
    player.send(SC_22806, { actId, index });
  });
  zone.on(CS_22807, (player, { actId, taskId }) => {
    const day = dayOf(player, actId);
    if (!day || !claimTasks(player, actId, taskId).length) return;
    day.round.left += rowIn(table('fyqc_252'), taskId).ck;
    player.send(SC_22808, { actId, lotteryNum: day.round.left });
    tellTasks(player, actId);
  });
  sell(zone, {
    rowsFor: () => allRows('tmqc_252'),
    product: 'czid',
    canBuy: (_, { id }) => endOf(zone, id) > 0,
    give(player, { id, reward }) {
      award(player, reward);
      addPaidRounds(player, id, 1);
      tell(player, id);
    },
  });
};

export function newRound(left: number): Round {
  return { saved: [], pending: [], left, claimed: 0 };
}

/** The first results find places of their own; each later one waits for the player's choice. */
export function drawIn(player: Player, round: Round): number[] | undefined {
  if (round.claimed || !round.left) {
    player.refuse(round.claimed ? CLAIMED : NONE_LEFT);
    return undefined;
  }
  round.left--;
  const gid = Array.from({ length: PETS }, () => draw(IncubationType.Advanced));
  if (round.saved.length < PLACES) round.saved.push({ index: round.saved.length + 1, gid });
  else round.pending = gid;
  return gid;
}

export function replaceIn(round: Round, index: number): boolean {
  const replaced = round.saved.find((saved) => saved.index === index);
  if (!replaced || !round.pending.length || round.claimed) return false;
  replaced.gid = round.pending;
  round.pending = [];
  return true;
}

export function claimIn(player: Player, round: Round, index: number): boolean {
  const chosen = round.saved.find((saved) => saved.index === index);
  if (!chosen || round.claimed) return false;
  Object.assign(round, { claimed: index, pending: [] });
  grantPets(player, chosen.gid);
  return true;
}

export function taskOf({ id, type, cs }: Row<'fyqc_252'>) {
  return { id, kind: type, goal: cs.at(-1) ?? 0, reward: [] };
}

function dayOf(player: Player, id: number): EventDay | undefined {
  const draws = DRAWS[id];
  if (!draws || !endOf(player.zone, id)) return undefined;
  const day = days(player).get(id) ?? { round: newRound(draws), end: 0, free: 1, isPaid: false };
  days(player).set(id, day);
  return day;
}

function addPaidRounds(player: Player, id: number, by: number): void {
  paidRounds(player).set(id, (paidRounds(player).get(id) ?? 0) + by);
}

/** For results that can't be claimed any more: an egg for each pet. */
export function mailEggs(player: Player, rounds: number): void {
  mailRest(player, '千抽', rounds ? eggsFor(rounds) : []);
}

const eggsFor = (rounds: number) =>
  times(rowIn(table('fuhua_211'), IncubationType.Advanced).dan_daoju, PETS * rounds);

/** After the event its paid rounds are worth as much. */
function payBack(player: Player, id: number): void {
  const rounds = paidRounds(player).get(id);
  if (!rounds) return;
  paidRounds(player).delete(id);
  const content = '活动已结束，未用完的重置次数已折为灵兽蛋，随信奉上。';
  sendMail(player, { title: '千抽', content }, eggsFor(rounds));
}

function roundsLeft(player: Player, id: number, { free, isPaid }: EventDay): number {
  return free + (paidRounds(player).get(id) ?? 0) - Number(isPaid);
}

function drawInTime(player: Player, id: number, day: EventDay): number[] | undefined {
  const { time } = player.zone;
  if (!day.end) {
    day.end = time + HOUR;
    tell(player, id);
  }
  const isOver = id === TianMingQianChou && roundsLeft(player, id, day) > 0 && time >= day.end;
  if (!isOver || day.round.claimed) return drawIn(player, day.round);
  player.refuse(TIME_IS_UP);
  return undefined;
}

function tell(player: Player, actId: number): void {
  const day = dayOf(player, actId);
  if (!day) return;
  if (day.round.claimed && roundsLeft(player, actId, day) && player.zone.time >= day.end) {
    const isPaid = !day.free;
    const free = isPaid ? 0 : day.free - 1;
    Object.assign(day, { round: newRound(DRAWS[actId] ?? 0), end: 0, free, isPaid });
  }
  const { round, end } = day;
  player.send(SC_22800, {
    actId,
    saveRewardInfo: round.saved,
    newRewardList: round.pending,
    lotteryNum: round.left,
    getRewardIndex: round.claimed,
    cfgId: actId,
    resetTime: end,
    resetNum: roundsLeft(player, actId, day),
  });
}
