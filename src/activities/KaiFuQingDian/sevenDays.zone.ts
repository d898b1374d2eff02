import { activityState, periodOf, rowsNow } from '@zone/core/activities';
import { claimOnce } from '@zone/kit/claims';
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { rowsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { SC_30200, TaskState } from '@/player/Task/Task.messages';
import { TaskKind } from '@/player/Task/TaskKind';
import { claimTasks, keepTasks, report, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31521, CS_31523, CS_31525, SC_31520 } from './KaiFuQingDian.messages';

const { seven_day } = UIConstEnum;
/** What a target brings besides its reward. */
const POINTS = 10;

/** Each period begins at nothing, and closes the targets of the former one. */
const stateOf = activityState(seven_day)(
  ({ zone }) => ({ period: periodOf(zone, seven_day), point: 0, rewards: [] as number[] }),
  (player, { period }) => {
    const former = rowsIn(period, table('kfqd_244')).filter(({ rwlx }) => rwlx);
    const taskList = former.map(({ id }) => ({ id, state: TaskState.Claimed }));
    if (former.length) player.send(SC_30200, { sysId: seven_day, taskList });
  },
);

const gifts = new PackShop((player) => {
  const open = rowsOf(player).filter(
    ({ rwlx, tz, js }) => !rwlx && !tz && js <= player.zone.calendar.openDays,
  );
  return open.map(({ id, qs: period, cz: product, cost, reward }) => {
    return { id, limit: 1, period, product, cost, reward };
  });
}, tellTargets);

export default (zone: Zone): void => {
  keepTasks(zone, seven_day, (player) =>
    rowsOf(player)
      .filter(({ rwlx }) => rwlx)
      .map(({ id, rwlx: kind, cs, reward }) => ({ id, kind, goal: cs.at(0) ?? 0, reward })),
  );
  zone.onPayment((player) => report(player, TaskKind.Payment));
  gifts.serve(zone);
  zone.on(CS_31521, claimTarget);
  zone.on(CS_31523, (player, { buyGift }) => gifts.take(player, buyGift));
  zone.on(CS_31525, claimMilestone);
};

export function tellTargets(player: Player): void {
  player.send(SC_31520, { actId: seven_day, ...stateOf(player), buyGift: gifts.takenBy(player) });
}

function rowsOf({ zone }: Player): Row<'kfqd_244'>[] {
  return rowsNow(zone, seven_day, table('kfqd_244'));
}

/** A row of this period whose day has come. */
function openRow(player: Player, id: number): Row<'kfqd_244'> | undefined {
  return rowsOf(player).find((row) => row.id === id && row.js <= player.zone.calendar.openDays);
}

function claimTarget(player: Player, { taskId }: Of<typeof CS_31521>): void {
  if (!openRow(player, taskId) || !claimTasks(player, seven_day, taskId).length) return;
  stateOf(player).point += POINTS;
  tellTasks(player, seven_day);
  tellTargets(player);
}

function claimMilestone(player: Player, { id }: Of<typeof CS_31525>): void {
  const state = stateOf(player);
  const row = table('kfqdmb_244')[id];
  const isReached = row?.qs === state.period && row.jf <= state.point;
  if (isReached && claimOnce(player, state.rewards, id, row.reward)) tellTargets(player);
}
