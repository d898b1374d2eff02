/*
 * Plays the server's side of daily tasks and achievements. On start it hands both lists to the
 * task book, which tracks and claims them, and registers the handlers for the client's requests.
 * Claiming adds points to the player's state, and the chests are opened against those points. Each
 * handler changes the state first and then sends it, so the client hears the new totals.
 */
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { award } from '../Bag/Bag.zone';
import { passOf, pointsOf, takeChest, tellActivity, today } from './activity.zone';
import { CS_20303, CS_20403, SC_20304, SC_20306, SC_20400, SC_20404, SC_20406 } from './Task.messages';
import { claimTasks, keepTasks, tellTasks } from './taskBook.zone';

const { task: DAILY, task_cj: ACHIEVEMENTS } = UIConstEnum;
/** The points of an achievement. */
const HONOUR = 10;

const achieved = playerState(() => ({ honor: 0, receiveLevel: 0 }));

export default (zone: Zone): void => {
  // Both tables are brought to one shape here, because they name the column with the goal
  // differently. The goal is the column's last entry.
  const daily = allRows('rcrw_218').map(({ id, type: kind, rwcs, reward }) => ({
    id,
    kind,
    goal: rwcs.at(-1) ?? 0,
    reward,
  }));
  const achievements = allRows('rccj_218').map(({ id, type: kind, cs, reward }) => ({
    id,
    kind,
    goal: cs.at(-1) ?? 0,
    reward,
  }));
  keepTasks(zone, ACHIEVEMENTS, () => achievements);
  keepTasks(zone, DAILY, () => daily, { isDaily: true });
  zone.onDay(tellActivity);
  zone.onEnter((player) => {
    player.send(SC_20400, achieved(player));
  });
  zone.on(CS_20303, claimDaily);
  zone.on(NProtoNum.CS_20305, openDailyChest);
  zone.on(CS_20403, claimAchievement);
  zone.on(NProtoNum.CS_20405, openLevelChest);
};

/** At 0 all that are done. */
function claimDaily(player: Player, { taskId }: Of<typeof CS_20303>): void {
  // Turns 0 into undefined, so that no task with the number 0 is looked for.
  const claimed = claimTasks(player, DAILY, taskId || undefined);
  if (!claimed.length) {
    player.refuse(Refusal.NothingReady);
    return;
  }
  const pass = passOf(player);
  const points = pointsOf(claimed);
  // The same points go to two counters: today's, which pays for the daily chest, and the season's,
  // which the pass is measured by.
  today(player).active += points;
  pass.historyActive += points;
  player.send(SC_20304, { ...today(player), historyActive: pass.historyActive });
  tellTasks(player, DAILY);
}

function openDailyChest(player: Player): void {
  const chest = takeChest(today(player));
  // An empty chest means that nothing was taken, so a repeated request ends without an answer.
  if (!chest.length) return;
  award(player, chest);
  player.send(SC_20306, today(player));
}

function claimAchievement(player: Player, { achiId }: Of<typeof CS_20403>): void {
  // The points depend on a successful claim; otherwise a repeated request would add them again.
  if (!claimTasks(player, ACHIEVEMENTS, achiId).length) return;
  achieved(player).honor += HONOUR;
  player.send(SC_20404, { achiId, honor: achieved(player).honor });
  tellTasks(player, ACHIEVEMENTS);
}

function openLevelChest(player: Player): void {
  const state = achieved(player);
  const next = table('rccjdj_218')[state.receiveLevel + 1];
  // Points are compared but not spent, so each level's price is a total: 20 for the first, 50 for
  // the second. After the last level there is no next row, and the request is ignored.
  if (!next || state.honor < next.sj) return;
  state.receiveLevel++;
  award(player, next.reward);
  player.send(SC_20406, { receiveLevel: state.receiveLevel });
}
