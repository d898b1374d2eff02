/*
 * Runs the club on the server: tasks for club activity and for shares, and the wheel that tickets
 * turn. Reports from the client feed the task book, which decides what is done and claimable. The
 * state kept here is the slots won in the present round and the platform's last totals.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { TaskKind } from '@/player/Task/TaskKind';
import { claimTasks, keepTasks, report, type Task, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { CS_22605, CS_22607, SC_22600, SC_22604 } from './GameClub.messages';

const { game_club } = UIConstEnum;
/**
 * Must agree with the number of prizes in the constants and of slots in the layout.
 */
const SLOTS = 8;

const club = playerState(() => ({
  won: [] as number[],
  /** What the platform has said last, by task. */
  told: new Map<number, number>(),
}));

/** Each datum of the club counts for one task. */
const kindOf = (task: number) => (TaskKind.ClubDatum + task) as TaskKind;

export default (zone: Zone): void => {
  keepTasks(zone, game_club, tasks);
  zone.onEnter(tellWheel);
  zone.on(NProtoNum.CS_22601, (player) => report(player, TaskKind.Share));
  zone.on(NProtoNum.CS_22603, draw);
  zone.on(CS_22605, (player, { cfgId }) => {
    // The tasks are told anew only if the claim brought something.
    if (claimTasks(player, game_club, cfgId).length) tellTasks(player, game_club);
  });
  zone.on(CS_22607, follow);
};

/**
 * Each club task has a kind of its own, while all share tasks have the same one, so a single share
 * moves them all on.
 */
function tasks(): Task[] {
  const inClub = allRows('pyqfx_604').map(({ id, cs, reward, cz }) => {
    return { id, kind: kindOf(id), goal: cs, reward, isDaily: cz > 0 };
  });
  const shared = allRows('yxqfx_604').map(({ id, cs, cj, cz }) => {
    return { id, kind: TaskKind.Share, goal: cs, reward: cj, isDaily: cz > 0 };
  });
  return [...inClub, ...shared];
}

function tellWheel(player: Player): void {
  player.send(SC_22600, { indexList: club(player).won });
}

/** The platform tells totals; only what is new counts. */
function follow(player: Player, { progress }: Of<typeof CS_22607>): void {
  const { told } = club(player);
  // Data for ids that are not in the table are dropped.
  for (const { key, value } of progress.filter((datum) => table('pyqfx_604')[datum.key])) {
    // If 3 was told before and 5 comes now, 2 are new; the same 5 again adds nothing.
    const more = value - (told.get(key) ?? 0);
    if (more > 0) report(player, kindOf(key), more);
    // Also stored when the total has fallen, so that a count starting again from 0 is followed
    // from there.
    told.set(key, value);
  }
}

/** Each prize comes once; then the wheel begins anew. */
function draw(player: Player): void {
  const tickets = numberIn(Constant.Ticket);
  // Payment comes first: without a ticket nothing on the wheel changes.
  if (!player.charge([[1, tickets, 1]])) return;
  const state = club(player);
  // The full wheel is cleared only at the next paid draw, so after the eighth prize all slots
  // still show as won.
  if (state.won.length === SLOTS) state.won = [];
  // With slots 0 and 3 won, the pick is among 1, 2, 4, 5, 6 and 7.
  const left = Array.from({ length: SLOTS }, (_, index) => index).filter((slot) => !state.won.includes(slot));
  const index = Random.gInst().pick(left);
  const prize = goodsIn(Constant.Prizes)[index];
  state.won.push(index);
  if (prize) player.grant([prize]);
  tellWheel(player);
  player.send(SC_22604, { index });
}
