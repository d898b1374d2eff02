import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import type { TaskKind } from '@/player/Task/TaskKind';
import { onReport } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { sidesOf } from './bonds.zone';
import { SC_31966 } from './XianYuan.messages';

const newBook = () => ({ deeds: new Map<TaskKind, number>(), claimed: new Set<number>() });
const today = dailyState(newBook);
const ever = playerState(newBook);

export default (zone: Zone): void => {
  onReport(zone, (player, kind, times) => {
    for (const { deeds } of [today(player), ever(player)]) deeds.set(kind, (deeds.get(kind) ?? 0) + times);
    if (allTasks().some(({ type }) => type === kind)) tellTasks(player);
  });
  zone.on(NProtoNum.CS_31965, (player) => {
    const { members = [] } = sidesOf(player)?.bond ?? {};
    // The first one wipes what the client knows of both.
    for (const [index, member] of members.entries())
      player.send(SC_31966, { ...recordsOf(member.player), cover: Number(index === 0) });
  });
};

/** Tells both how far both are. */
export function tellTasks(player: Player): void {
  const { members = [] } = sidesOf(player)?.bond ?? {};
  for (const hearer of members)
    for (const member of members) hearer.player.send(SC_31966, recordsOf(member.player));
}

const recordsOf = (player: Player) => ({ hid: player.id, taskInfo: tasksOf(player) });

/** Tasks are counted by the day, achievements for good. */
function allTasks() {
  return [
    ...Object.values(table('xyrw_270')).map((row) => ({ ...row, goal: row.rwcs[0] ?? 0, bookOf: today })),
    ...Object.values(table('xycj_270')).map((row) => ({ ...row, goal: row.cs.at(-1) ?? 0, bookOf: ever })),
  ];
}

/** How far the player has come; a partner who is made up keeps pace with the other one. */
export function tasksOf(player: Player): Values<TaskStruct>[] {
  const doer = isNeighbour(player) ? (sidesOf(player)?.other.player ?? player) : player;
  return allTasks().map(({ id, type, goal, bookOf }) => {
    const progress = Math.min(goal, bookOf(doer).deeds.get(type) ?? 0);
    const done = progress < goal ? TaskState.Running : TaskState.Done;
    return { id, progress, state: bookOf(player).claimed.has(id) ? TaskState.Claimed : done };
  });
}

/** Pays a task that both have finished, once, and says whether it did. */
export function claimTask(player: Player, partner: Player, taskId: number): boolean {
  const stateOf = (doer: Player) => tasksOf(doer).find(({ id }) => id === taskId)?.state;
  const task = allTasks().find(({ id }) => id === taskId);
  if (!task || stateOf(player) !== TaskState.Done || stateOf(partner) === TaskState.Running) return false;
  task.bookOf(player).claimed.add(taskId);
  award(player, task.reward);
  return true;
}
