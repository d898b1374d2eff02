import { isAway, onBegin, onEnd } from '@zone/core/activities';
import type { Goods } from '@zone/goods';
import { mailRest } from '@zone/kit/mailRest';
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

type TasksOf = (player: Player) => readonly Task[];

/** A player's tasks in one system. */
interface Page {
  /** As they were the last time. */
  tasks: readonly Task[];
  readonly claimed: Set<number>;
  /** Of those that begin anew every day. */
  readonly claimedToday: Set<number>;
  /** What the player's client knows of them. */
  readonly told: Map<number, TaskStruct>;
}

/** What the mail calls those of systems without a name. */
const DAILY_TASKS = '日常任务';

const keepings = zoneState(() => new Map<number, TasksOf>());
const listeners = zoneState(() => [] as Hear[]);

const books = playerState(({ zone }) => ({
  /** How often each kind of thing has happened. */
  happened: new Map<TaskKind, number>(),
  /** The same when the day began. */
  before: new Map<TaskKind, number>(),
  day: zone.calendar.openDays - 1,
  /** The same when the present season of a system began. */
  beforeSeason: new Map<number, ReadonlyMap<TaskKind, number>>(),
  pages: new Map<number, Page>(),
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
    for (const { told } of books(player).pages.values()) told.clear();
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
    pageOf(player, sysId).told.clear();
    tellTasks(player, sysId);
  });
  zone.on(CS_30203, (player, { sysId, taskId }) => {
    if (claimTasks(player, sysId, taskId).length) tellTasks(player, sysId);
  });
};

/**
 * From now on the book counts and pays a system's tasks. They may be others for each player, and change.
 * Those of an event begin with each of its periods. What is done and not claimed comes by mail as soon as
 * its task is gone or begins anew.
 */
export function keepTasks(zone: Zone, sysId: number, tasksOf: TasksOf, { isDaily = false } = {}): void {
  keepings(zone).set(sysId, (player) => tasksOf(player).map((task) => ({ isDaily, ...task })));
  onEnd(zone, sysId, () => endTasks(zone, sysId));
  onBegin(zone, sysId, () => beginTasks(zone, sysId));
}

/** A season follows another: its tasks count anew from this morning on, and can be claimed again. */
export function restartTasks(zone: Zone, sysId: number): void {
  endTasks(zone, sysId);
  beginTasks(zone, sysId);
}

/** Pays all that is done, silently, before an event ends whose pass counts it. */
export function payDone(zone: Zone, sysId: number): void {
  for (const player of zone.players) player.grant(rewardsOf(takeDone(player, sysId, tasksOf(player, sysId))));
}

function endTasks(zone: Zone, sysId: number): void {
  for (const player of zone.players) close(player, sysId, tasksOf(player, sysId));
}

function beginTasks(zone: Zone, sysId: number): void {
  for (const player of zone.players) {
    const { happened, before, day, beforeSeason } = books(player);
    beforeSeason.set(sysId, new Map(day === zone.calendar.openDays ? before : happened));
    const page = pageOf(player, sysId);
    page.tasks = [];
    page.claimed.clear();
    page.claimedToday.clear();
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
  const wanted = tasksOf(player, sysId).filter((task) => id === undefined || task.id === id);
  const done = takeDone(player, sysId, wanted);
  award(player, rewardsOf(done));
  return done;
}

/** Which of these could be claimed now. */
export function doneTasks(player: Player, sysId: number, tasks = pageOf(player, sysId).tasks): Task[] {
  return tasks.filter((task) => recordOf(player, sysId, task).state === TaskState.Done);
}

/** What is over and was not claimed. */
function mailDone(player: Player, sysId: number, over: readonly Task[]): void {
  const name = table('xitong_204')[sysId]?.name ?? DAILY_TASKS;
  mailRest(player, name, rewardsOf(takeDone(player, sysId, over)));
}

function takeDone(player: Player, sysId: number, tasks: readonly Task[]): Task[] {
  const done = doneTasks(player, sysId, tasks);
  const { claimed, claimedToday } = pageOf(player, sysId);
  for (const { id, isDaily } of done) (isDaily ? claimedToday : claimed).add(id);
  return done;
}

const rewardsOf = (tasks: readonly Task[]) => tasks.flatMap(({ reward }) => reward);

/** Whether the player has claimed all of these tasks. */
export function areClaimed(player: Player, sysId: number, ids: readonly number[]): boolean {
  const { claimed } = pageOf(player, sysId);
  return ids.every((id) => claimed.has(id));
}

/** All tasks of a system, as the client keeps them. */
export function recordsOf(player: Player, sysId: number): TaskStruct[] {
  return tasksOf(player, sysId).map((task) => recordOf(player, sysId, task));
}

/** Tells what has changed since the last time. */
export function tellTasks(player: Player, sysId: number): void {
  const records = recordsOf(player, sysId);
  const { told } = pageOf(player, sysId);
  const taskList = records.filter(({ id, state, progress }) => {
    const before = told.get(id);
    return before?.state !== state || before.progress !== progress;
  });
  for (const record of taskList) told.set(record.id, record);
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
  for (const [sysId, { tasks, claimedToday }] of book.pages) {
    mailDone(
      player,
      sysId,
      tasks.filter(({ isDaily }) => isDaily),
    );
    claimedToday.clear();
  }
  book.before = new Map(book.happened);
  count(player, TaskKind.Login, 1);
}

function tasksOf(player: Player, sysId: number): readonly Task[] {
  const { zone } = player;
  const tasks = isAway(zone, sysId) ? [] : (keepings(zone).get(sysId)?.(player) ?? []);
  const page = pageOf(player, sysId);
  const offered = new Set(tasks.map(({ id }) => id));
  const gone = page.tasks.filter(({ id }) => !offered.has(id));
  page.tasks = tasks;
  if (gone.length) close(player, sysId, gone);
  return tasks;
}

/** The client keeps tasks that are gone: none of them may look as if it could be claimed. */
function close(player: Player, sysId: number, gone: readonly Task[]): void {
  mailDone(player, sysId, gone);
  const { told } = pageOf(player, sysId);
  const taskList = gone.filter(({ id }) => told.get(id)?.state === TaskState.Done);
  if (taskList.length)
    player.send(SC_30200, { sysId, taskList: taskList.map((task) => recordOf(player, sysId, task)) });
  for (const { id } of gone) told.delete(id);
}

function pageOf(player: Player, sysId: number): Page {
  const { pages } = books(player);
  const page = pages.get(sysId) ?? {
    tasks: [],
    claimed: new Set(),
    claimedToday: new Set(),
    told: new Map(),
  };
  pages.set(sysId, page);
  return page;
}

function recordOf(player: Player, sysId: number, task: Task): TaskStruct {
  const { id, goal, isDaily } = task;
  const { claimed, claimedToday } = pageOf(player, sysId);
  const progress = Math.min(goal, countOf(player, sysId, task));
  const done = progress < goal ? TaskState.Running : TaskState.Done;
  const state = (isDaily ? claimedToday : claimed).has(id) ? TaskState.Claimed : done;
  return TaskStruct.create({ id, state, progress });
}

function countOf(player: Player, sysId: number, { kind, isDaily }: Task): number {
  const { happened, before, beforeSeason } = books(player);
  const reached = REACHED[kind];
  if (reached) return reached(player);
  const since = isDaily ? before : beforeSeason.get(sysId);
  return (happened.get(kind) ?? 0) - (since?.get(kind) ?? 0);
}
