/*
 * Runs the seven-day event in the zone: targets are kept as tasks, points follow from the claimed
 * ones, and points open prizes. Gifts without a task go through a shop of their own. The exported
 * function registers all of this for a zone. A claimed target, a claimed prize and a taken gift
 * end in tellTargets, which sends points, prizes and gifts together.
 */
import { activityState, rowsNow } from '@zone/core/activities';
import { PackShop } from '@zone/kit/PackShop';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskKind } from '@/player/Task/TaskKind';
import { claimTasks, keepTasks, recordsOf, report, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31521, CS_31523, CS_31525, SC_31520 } from './KaiFuQingDian.messages';

const { seven_day } = UIConstEnum;
/** What a target brings besides its reward. */
const POINTS = 10;

const prizes = new Rewards({
  name: '七日目标',
  state: activityState(seven_day),
  reachedBy: (player) =>
    rowsNow(player.zone, seven_day, allRows('kfqdmb_244')).filter(({ jf }) => jf <= pointsOf(player)),
});

const gifts = new PackShop((player) => {
  // Rows with a TaskKind are claimed as tasks, so they are not handed out here as well. Days to
  // come are left out, which keeps their gifts from being taken early.
  const open = rowsOf(player).filter(
    ({ rwlx, tz, js }) => !rwlx && !tz && js <= player.zone.calendar.openDays,
  );
  return open.map(({ id, qs: period, cz: product, cost, reward }) => {
    return { id, limit: 1, period, product, cost, reward };
  });
}, tellTargets);

export default (zone: Zone): void => {
  // Tasks are kept for the whole period, also for days that have yet to come; claimTarget checks
  // the day.
  keepTasks(zone, seven_day, (player) =>
    rowsOf(player)
      .filter(({ rwlx }) => rwlx)
      .map(({ id, rwlx: kind, cs, reward }) => ({ id, kind, goal: cs.at(0) ?? 0, reward })),
  );
  zone.onPayment((player) => report(player, TaskKind.Payment));
  gifts.serve(zone);
  zone.on(CS_31521, claimTarget);
  zone.on(CS_31523, (player, { buyGift }) => gifts.take(player, buyGift));
  zone.on(CS_31525, (player, { id }) => {
    if (prizes.claim(player, id)) tellTargets(player);
  });
};

export function tellTargets(player: Player): void {
  player.send(SC_31520, {
    actId: seven_day,
    point: pointsOf(player),
    rewards: prizes.claimedOf(player),
    buyGift: gifts.takenBy(player),
  });
}

/**
 * Points are not stored but counted: 12 claimed tasks make 120, which reaches the prizes at 40, 80
 * and 120. Rows for payments count as well.
 */
function pointsOf(player: Player): number {
  return POINTS * recordsOf(player, seven_day).filter(({ state }) => state === TaskState.Claimed).length;
}

function rowsOf({ zone }: Player): Row<'kfqd_244'>[] {
  return rowsNow(zone, seven_day, allRows('kfqd_244'));
}

/** A row of this period whose day has come. */
function openRow(player: Player, id: number): Row<'kfqd_244'> | undefined {
  return rowsOf(player).find((row) => row.id === id && row.js <= player.zone.calendar.openDays);
}

/**
 * openRow comes first, so a claim for a later day never reaches claimTasks. An empty result means
 * that nothing was claimed, and no message goes out.
 */
function claimTarget(player: Player, { taskId }: Of<typeof CS_31521>): void {
  if (!openRow(player, taskId) || !claimTasks(player, seven_day, taskId).length) return;
  tellTasks(player, seven_day);
  tellTargets(player);
}
