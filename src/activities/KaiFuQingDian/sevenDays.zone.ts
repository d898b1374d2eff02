import { periodOf } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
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

const firstDay = () => ({ period: 0, point: 0, rewards: [] as number[], buyGift: [] as number[] });
const states = playerState(firstDay);

export default (zone: Zone): void => {
  keepTasks(zone, seven_day, (player) =>
    rowsOf(player)
      .filter(({ rwlx }) => rwlx)
      .map(({ id, rwlx: kind, cs, reward }) => ({ id, kind, goal: cs.at(0) ?? 0, reward })),
  );
  zone.onPayment((player) => report(player, TaskKind.Payment));
  sell(zone, {
    rowsFor: rowsOf,
    product: 'cz',
    canBuy: (player, { id }) => !!openRow(player, id) && !stateOf(player).buyGift.includes(id),
    give,
  });
  zone.on(CS_31521, claimTarget);
  zone.on(CS_31523, takeGift);
  zone.on(CS_31525, claimMilestone);
};

export function tellTargets(player: Player): void {
  player.send(SC_31520, { actId: seven_day, ...stateOf(player) });
}

function rowsOf({ zone }: Player): Row<'kfqd_244'>[] {
  const period = periodOf(zone, seven_day);
  return Object.values(table('kfqd_244')).filter(({ qs }) => qs === period);
}

/** Each period begins at nothing, and closes the targets of the former one. */
function stateOf(player: Player): ReturnType<typeof firstDay> {
  const state = states(player);
  const period = periodOf(player.zone, seven_day);
  if (state.period !== period) {
    const former = Object.values(table('kfqd_244')).filter(({ qs, rwlx }) => rwlx && qs === state.period);
    const taskList = former.map(({ id }) => ({ id, state: TaskState.Claimed }));
    if (former.length) player.send(SC_30200, { sysId: seven_day, taskList });
    Object.assign(state, firstDay(), { period });
  }
  return state;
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

function takeGift(player: Player, { buyGift }: Of<typeof CS_31523>): void {
  const gift = openRow(player, buyGift);
  const isForSale = gift && !gift.cz && !gift.rwlx && !gift.tz;
  if (!isForSale || stateOf(player).buyGift.includes(gift.id)) return;
  if (player.charge(gift.cost)) give(player, gift);
}

function give(player: Player, { id, reward }: Row<'kfqd_244'>): void {
  stateOf(player).buyGift.push(id);
  award(player, reward);
  tellTargets(player);
}

function claimMilestone(player: Player, { id }: Of<typeof CS_31525>): void {
  const state = stateOf(player);
  const row = table('kfqdmb_244')[id];
  const isReached = row?.qs === state.period && row.jf <= state.point;
  if (isReached && claimOnce(player, state.rewards, id, row.reward)) tellTargets(player);
}
