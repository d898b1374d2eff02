import { type ActivityStruct, CS_6603, SC_6600, SC_6602 } from '@/protocol/activity.messages';
import type { Player } from '../Player';
import { lookAtWatched, periodStates, type StateMaker, zoneState } from '../states';
import { rowsIn } from '../tables';
import { Turn, type Zone } from '../Zone';
import { isNeighbour } from './neighbours';

type Push = (player: Player) => void;

interface Activity {
  readonly record: ActivityStruct;
  readonly tell: Push;
}

interface Term {
  readonly period?: number;
  readonly days?: number;
  /** The server's day on which it begins. */
  readonly from?: number;
}

interface Waiting {
  readonly from: number;
  readonly begin: () => void;
}

type Hooks = Map<number, readonly (() => void)[]>;

const RUNNING = 1;
const ENDED = 2;
const DAY = 86_400;

const activities = zoneState(() => new Map<number, Activity>());
/** What the features tell of their activities, also of those that have ended. */
const pushes = zoneState(() => new Map<number, Push>());
/** What runs as a period of an activity begins, and as it ends. */
const beginnings = zoneState((): Hooks => new Map());
const endings = zoneState((): Hooks => new Map());
const waiting = zoneState(() => ({ list: [] as readonly Waiting[] }));

/** The announcements go before what the features tell of their activities. */
export function serveActivities(zone: Zone): void {
  zone.onEnter((player) => player.send(SC_6600, { activityList: records(zone) }), Turn.Account);
  zone.onQuestion(CS_6603, (player, { cfgId }) => tellActivity(player, cfgId));
  zone.onMorning((player) => {
    for (const { tell } of activities(zone).values()) tell(player);
  });
  zone.onBeat(() => {
    beginActivities(zone, zone.calendar.openDays);
    for (const { cfgId, endTime } of records(zone)) if (endTime <= zone.time) endActivity(zone, cfgId);
  });
}

/** Sends a player the state of an activity that runs. */
export function tellActivity(player: Player, cfgId: number): void {
  activities(player.zone).get(cfgId)?.tell(player);
}

function records(zone: Zone): ActivityStruct[] {
  return [...activities(zone).values()].map(({ record }) => record);
}

/** Announces an activity of the table of activities; `tell` sends a player the feature's own state of it. */
export function startActivity(
  zone: Zone,
  cfgId: number,
  tell: Push,
  { period = 1, days = 7, from = 1 }: Term = {},
): void {
  pushes(zone).set(cfgId, tell);
  if (from > zone.calendar.openDays) {
    const begin = () => startActivity(zone, cfgId, tell, { period, days });
    waiting(zone).list = [...waiting(zone).list, { from, begin }];
    return;
  }
  settle(zone, cfgId);
  const startTime = zone.time;
  const record = { cfgId, state: RUNNING, startTime, endTime: startTime + days * DAY, qs: period };
  activities(zone).set(cfgId, { record, tell });
  for (const run of beginnings(zone).get(cfgId) ?? []) run();
  lookAtPlayers(zone);
  zone.tellAll(SC_6602, { activityList: [record] });
}

/** Those that wait for this day of the server, or an earlier one. */
export function beginActivities(zone: Zone, day: number): void {
  const due = waiting(zone).list.filter(({ from }) => from <= day);
  waiting(zone).list = waiting(zone).list.filter(({ from }) => from > day);
  for (const { begin } of due) begin();
}

/** Begins an activity anew, whether it runs, has ended or has nothing to tell yet. */
export function restartActivity(zone: Zone, cfgId: number, term: Term): void {
  const tell = pushes(zone).get(cfgId) ?? (() => {});
  startActivity(zone, cfgId, tell, term);
  for (const player of zone.players) tell(player);
}

/** Runs as a period of an activity begins. */
export function onBegin(zone: Zone, cfgId: number, run: () => void): void {
  add(beginnings(zone), cfgId, run);
}

/** Runs as it ends, while what it has brought still counts: for prizes and unclaimed rewards. */
export function onEnd(zone: Zone, cfgId: number, run: () => void): void {
  add(endings(zone), cfgId, run);
}

function add(hooks: Hooks, cfgId: number, run: () => void): void {
  hooks.set(cfgId, [...(hooks.get(cfgId) ?? []), run]);
}

function settle(zone: Zone, cfgId: number): void {
  if (!activities(zone).has(cfgId)) return;
  for (const run of endings(zone).get(cfgId) ?? []) run();
  lookAtPlayers(zone);
}

/** Before an end for what players have reached, and after it for what is owed to them. */
function lookAtPlayers({ players }: Zone): void {
  for (const player of players) if (!isNeighbour(player)) lookAtWatched(player);
}

export function endActivity(zone: Zone, cfgId: number): void {
  const ended = activities(zone).get(cfgId);
  if (!ended) return;
  settle(zone, cfgId);
  activities(zone).delete(cfgId);
  lookAtPlayers(zone);
  zone.tellAll(SC_6602, { activityList: [{ ...ended.record, state: ENDED }] });
}

/** Whether it is an activity that doesn't run now. */
export function isAway(zone: Zone, cfgId: number): boolean {
  return pushes(zone).has(cfgId) && !activities(zone).has(cfgId);
}

/** The period of an activity that runs; 0 for none. */
export function periodOf(zone: Zone, cfgId: number): number {
  return activities(zone).get(cfgId)?.record.qs ?? 0;
}

/** The rows of a table that belong to an activity's present period. */
export function rowsNow<Row extends { readonly qs: number }>(
  zone: Zone,
  cfgId: number,
  rows: readonly Row[],
): Row[] {
  return rowsIn(periodOf(zone, cfgId), rows);
}

/** When an activity began; 0 if it doesn't run. Its period can have the number of a former one. */
export function beginOf(zone: Zone, cfgId: number): number {
  return activities(zone).get(cfgId)?.record.startTime ?? 0;
}

/** Which of an activity's days it is, from 1 on. */
export function dayOf(zone: Zone, cfgId: number): number {
  const numberOf = (time: number) => Math.floor(time / DAY);
  return numberOf(zone.time) - numberOf(beginOf(zone, cfgId)) + 1;
}

/** A player's state in an activity, made anew whenever it begins. */
export function activityState(cfgId: number): StateMaker {
  return periodStates(({ zone }) => beginOf(zone, cfgId));
}

/** When an activity ends; 0 if it doesn't run. */
export function endOf(zone: Zone, cfgId: number): number {
  return activities(zone).get(cfgId)?.record.endTime ?? 0;
}

/** The next period takes the place of the present one. */
export function beginNextPeriod(zone: Zone, cfgId: number): void {
  const activity = activities(zone).get(cfgId);
  if (activity) startActivity(zone, cfgId, activity.tell, { period: activity.record.qs + 1 });
}
