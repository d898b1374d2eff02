/*
 * Keeps count of what players do and turns it into the tasks and achievements of a bond. Each
 * report adds to the player's counts in both books; progress is worked out from them afresh
 * whenever it is told or a claim is tested. A deed is paid through the book's rewards only when
 * both partners have reached its goal, so the bond decides who is counted and who hears of it.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, playerState, type StateMaker } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import type { TaskKind } from '@/player/Task/TaskKind';
import { onReport } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import { sidesOf } from './bonds.zone';
import { SC_31966 } from './XianYuan.messages';

interface Deed {
  readonly id: number;
  readonly type: TaskKind;
  /**
   * An empty list in the row gives 0, and such a deed counts as reached from the start.
   */
  readonly goal: number;
  readonly reward: GoodsList;
}

/** Tasks are counted by the day, achievements for good. */
const BOOKS = [
  openBook('仙缘任务', dailyState, () =>
    allRows('xyrw_270').map((row) => ({ ...row, goal: row.rwcs[0] ?? 0 })),
  ),
  openBook('仙缘成就', playerState, () =>
    allRows('xycj_270').map((row) => ({ ...row, goal: row.cs.at(-1) ?? 0 })),
  ),
];

export default (zone: Zone): void => {
  onReport(zone, (player, kind, times) => {
    // Counts grow without a bond too, and whether or not a deed asks for this kind.
    for (const { counts } of BOOKS) counts(player).set(kind, (counts(player).get(kind) ?? 0) + times);
    if (BOOKS.some(({ deeds }) => deeds().some(({ type }) => type === kind))) tellTasks(player);
  });
  zone.on(NProtoNum.CS_31965, (player) => {
    // The first one wipes what the client knows of both.
    for (const [index, member] of membersWith(player).entries())
      player.send(SC_31966, { ...recordsOf(member), cover: Number(index === 0) });
  });
};

function openBook(name: string, state: StateMaker, deeds: () => readonly Deed[]) {
  const counts = state(() => new Map<TaskKind, number>());
  // Capped, because reaching a goal is tested by equality: 7 reports towards a goal of 5 give 5.
  const progressOf = (player: Player, { type, goal }: Deed) =>
    Math.min(goal, counts(doerFor(player)).get(type) ?? 0);
  /** What both have finished. */
  const rewards = new Rewards({
    name,
    state,
    reachedBy(player) {
      const members = membersWith(player);
      const isDone = (deed: Deed) => members.every((member) => progressOf(member, deed) === deed.goal);
      // `every` is true for an empty list, so without this check a player with no bond would have
      // finished everything.
      return members.length ? deeds().filter(isDone) : [];
    },
  });
  return { counts, deeds, progressOf, rewards };
}

/** Both partners; nobody without a bond. */
function membersWith(player: Player): Player[] {
  return sidesOf(player)?.bond.members.map((member) => member.player) ?? [];
}

/** A partner who is made up keeps pace with the other one. */
function doerFor(player: Player): Player {
  return (isNeighbour(player) && sidesOf(player)?.other.player) || player;
}

/** Tells both how far both are. */
export function tellTasks(player: Player): void {
  const members = membersWith(player);
  // Four messages in all, as each partner hears of himself and of the other one.
  for (const hearer of members) for (const member of members) hearer.send(SC_31966, recordsOf(member));
}

const recordsOf = (player: Player) => ({ hid: player.id, taskInfo: tasksOf(player) });

/** How far the player has come. */
export function tasksOf(player: Player): Values<TaskStruct>[] {
  return BOOKS.flatMap(({ deeds, progressOf, rewards }) => {
    const claimed = rewards.claimedOf(player);
    return deeds().map((deed) => {
      const progress = progressOf(player, deed);
      // Done speaks of this player alone; a claim still needs his partner to be done as well.
      const done = progress < deed.goal ? TaskState.Running : TaskState.Done;
      return { id: deed.id, progress, state: claimed.includes(deed.id) ? TaskState.Claimed : done };
    });
  });
}

/** Pays a task that both have finished, once, and says whether it did. */
export function claimTask(player: Player, taskId: number): boolean {
  return BOOKS.some(({ rewards }) => rewards.claim(player, taskId));
}
