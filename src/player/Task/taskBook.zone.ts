import { onBegin } from '@zone/core/activities';
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { award } from '../Bag/Bag.zone';
import { CS_30201, CS_30203, SC_30200, TaskState, TaskStruct } from './Task.messages';
import { TaskKind } from './TaskKind';

export interface Task {
  readonly id: number;
  readonly kind: TaskKind;
  readonly goal: number;
  readonly reward: readonly Goods[];
  /** It begins anew every day. */
  readonly isDaily?: boolean;
}

type Hear = (player: Player, kind: TaskKind, times: number) => void;

interface Keeping {
  tasksOf(player: Player): readonly Task[];
  /** Its tasks begin anew every day. */
  readonly isDaily: boolean;
}

const keepings = zoneState(() => new Map<number, Keeping>());
const listeners = zoneState(() => [] as Hear[]);

const books = playerState(({ zone }) => ({
  /** How often each kind of thing has happened. */
  happened: new Map<TaskKind, number>(),
  /** The same when the day began. */
  before: new Map<TaskKind, number>(),
  day: zone.calendar.openDays - 1,
  /** The same when the present season of a system began. */
  beforeSeason: new Map<number, ReadonlyMap<TaskKind, number>>(),
  /** Claimed tasks by system. */
  claimed: new Map<number, Set<number>>(),
  /** What the player's client knows of each system's tasks. */
  told: new Map<number, Map<number, TaskStruct>>(),
}));

/** What is not counted, but as high as the player has come. */
const REACHED: Partial<Record<TaskKind, (player: Player) => number>> = {
  [TaskKind.Level]: ({ role }) => role.level,
  [TaskKind.Stage]: ({ role }) => table('zhuxian_601')[role.guanqia]?.xuhao ?? 0,
  [TaskKind.VipLevel]: ({ role }) => role.vipLevel,
  [TaskKind.JoinGuild]: ({ role }) => Number(role.unionId > 0),
};

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    books(player).told.clear();
    turnDay(player);
    // Achievements that come later than all other tasks would be announced as news.
    tellTasks(player, UIConstEnum.task_cj);
    tellAll(player);
  });
  zone.onBeat((player) => {
    turnDay(player);
    tellAll(player);
  });
  zone.on(CS_30201, (player, { sysId }) => {
    books(player).told.delete(sysId);
    tellTasks(player, sysId);
  });
  zone.on(CS_30203, (player, { sysId, taskId }) => {
    if (claimTasks(player, sysId, taskId).length) tellTasks(player, sysId);
  });
};

/**
 * From now on the book counts and pays a system's tasks. They may be others for each player, and change.
 * Those of an event begin with each of its periods.
 */
export function keepTasks(
  zone: Zone,
  sysId: number,
  tasksOf: (player: Player) => readonly Task[],
  { isDaily = false } = {},
): void {
  keepings(zone).set(sysId, { tasksOf, isDaily });
  onBegin(zone, sysId, () => restartTasks(zone, sysId));
}

/** A season begins: its tasks count anew from this morning on, and can be claimed again. */
export function restartTasks(zone: Zone, sysId: number): void {
  for (const player of zone.players) {
    const { happened, before, day, beforeSeason, claimed } = books(player);
    beforeSeason.set(sysId, new Map(day === zone.calendar.openDays ? before : happened));
    claimed.delete(sysId);
  }
}

/** For what follows the deeds of players without tasks. */
export function onReport(zone: Zone, hear: Hear): void {
  listeners(zone).push(hear);
}

/** Something has happened: it moves the tasks of all systems that count it. */
export function report(player: Player, kind: TaskKind, times = 1): void {
  count(player, kind, times);
  for (const hear of listeners(player.zone)) hear(player, kind, times);
  tellAll(player);
}

function count(player: Player, kind: TaskKind, times: number): void {
  const { happened } = books(player);
  happened.set(kind, (happened.get(kind) ?? 0) + times);
}

/** Pays what is done of a system's tasks, or one of them, and gives what it has paid: each task once. */
export function claimTasks(player: Player, sysId: number, id?: number): Task[] {
  const ready = tasksOf(player, sysId).filter(
    (task) => (id === undefined || task.id === id) && recordOf(player, sysId, task).state === TaskState.Done,
  );
  for (const task of ready) claimedOf(player, sysId).add(task.id);
  if (ready.length)
    award(
      player,
      ready.flatMap(({ reward }) => reward),
    );
  return ready;
}

/** Whether the player has claimed all of these tasks. */
export function areClaimed(player: Player, sysId: number, ids: readonly number[]): boolean {
  return ids.every((id) => claimedOf(player, sysId).has(id));
}

/** All tasks of a system, as the client keeps them. */
export function recordsOf(player: Player, sysId: number): TaskStruct[] {
  return tasksOf(player, sysId).map((task) => recordOf(player, sysId, task));
}

/** Tells what has changed since the last time. */
export function tellTasks(player: Player, sysId: number): void {
  const known = books(player).told.get(sysId) ?? new Map<number, TaskStruct>();
  books(player).told.set(sysId, known);
  const taskList = recordsOf(player, sysId).filter(({ id, state, progress }) => {
    const before = known.get(id);
    return before?.state !== state || before.progress !== progress;
  });
  for (const record of taskList) known.set(record.id, record);
  if (taskList.length) player.send(SC_30200, { sysId, taskList });
}

function tellAll(player: Player): void {
  for (const sysId of keepings(player.zone).keys()) tellTasks(player, sysId);
}

function turnDay(player: Player): void {
  const book = books(player);
  const today = player.zone.calendar.openDays;
  if (book.day === today) return;
  book.day = today;
  book.before = new Map(book.happened);
  for (const [sysId, keeping] of keepings(player.zone)) {
    const over = tasksOf(player, sysId).filter(({ isDaily = keeping.isDaily }) => isDaily);
    for (const { id } of over) claimedOf(player, sysId).delete(id);
  }
  count(player, TaskKind.Login, 1);
}

function tasksOf(player: Player, sysId: number): readonly Task[] {
  return keepings(player.zone).get(sysId)?.tasksOf(player) ?? [];
}

function claimedOf(player: Player, sysId: number): Set<number> {
  const { claimed } = books(player);
  const ids = claimed.get(sysId) ?? new Set();
  claimed.set(sysId, ids);
  return ids;
}

function recordOf(player: Player, sysId: number, task: Task): TaskStruct {
  const { id, goal } = task;
  const progress = Math.min(goal, countOf(player, sysId, task));
  const done = progress < goal ? TaskState.Running : TaskState.Done;
  const state = claimedOf(player, sysId).has(id) ? TaskState.Claimed : done;
  return TaskStruct.create({ id, state, progress });
}

function countOf(player: Player, sysId: number, { kind, isDaily: isOwnDay }: Task): number {
  const { happened, before, beforeSeason } = books(player);
  const reached = REACHED[kind];
  if (reached) return reached(player);
  const isDaily = isOwnDay ?? keepings(player.zone).get(sysId)?.isDaily;
  const since = isDaily ? before : beforeSeason.get(sysId);
  return (happened.get(kind) ?? 0) - (since?.get(kind) ?? 0);
}
