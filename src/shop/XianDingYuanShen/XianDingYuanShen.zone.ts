/*
 * Keeps the zone's side of the tasks. The table's rows become tasks once, when the zone is set up,
 * and a claim goes through the shared task book.
 */
import { periodOf } from '@zone/core/activities';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { claimTasks, keepTasks, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SPIRIT_ACTIVITY } from './spiritActivity';
import { CS_31531 } from './XianDingYuanShen.messages';

const { XianDingYuanShen } = UIConstEnum;

export default (zone: Zone): void => {
  const tasks = allRows('xdys_248').map(({ ID: id, rwlx: kind, cs: [goal], reward }) => {
    // A goal of 0 counts as 1 here, just as the row displays it.
    return { id, kind, goal: goal || 1, reward };
  });
  // A function, so that the period is looked up at each call; without one there are no tasks.
  keepTasks(zone, XianDingYuanShen, () => (periodOf(zone, SPIRIT_ACTIVITY) ? tasks : []));
  zone.on(CS_31531, claim);
};

function claim(player: Player, { actId, taskId }: Of<typeof CS_31531>): void {
  if (!periodOf(player.zone, actId)) return;
  // The tasks are told again only if the claim took something.
  if (claimTasks(player, XianDingYuanShen, taskId).length) tellTasks(player, XianDingYuanShen);
}
