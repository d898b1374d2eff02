/*
 * Runs the event in the zone: it keeps the tasks in the task book, starts the activity for 14 days
 * and answers claims. A claim with an id goes to that task, one with 0 to the great reward. After
 * a successful claim the player is told the new state; a refused one gets no answer from here.
 */
import { activityState, startActivity } from '@zone/core/activities';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { claimTasks, keepTasks, recordsOf, tellTasks } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_21901, SC_21900 } from './ActEmperorArrival.messages';
import { Constant } from './constants';

const { emperor_arrival } = UIConstEnum;

const GREAT = 0;

/** For whoever has claimed all others. */
const greatReward = new Rewards({
  name: '帝君降临',
  state: activityState(emperor_arrival),
  // With five rows, four claims still give an empty list, and the fifth brings the great reward
  // within reach.
  reachedBy: (player) =>
    claimedBy(player).length === Object.keys(table('rhjl_225')).length
      ? [{ id: GREAT, reward: goodsIn(Constant.GreatReward) }]
      : [],
});

export default (zone: Zone): void => {
  keepTasks(zone, emperor_arrival, () =>
    allRows('rhjl_225').map(({ id, type, value, reward }) => {
      // The last entry of value is the goal, as in the client's bar; an empty value would give 0.
      return { id, kind: type, goal: value.at(-1) ?? 0, reward };
    }),
  );
  startActivity(zone, emperor_arrival, tell, { days: 14, from: 50 });
  zone.on(CS_21901, (player, { cfgId }) => {
    if (cfgId) claimTask(player, cfgId);
    else if (greatReward.claim(player, GREAT)) tell(player);
  });
};

function claimedBy(player: Player): number[] {
  const claimed = recordsOf(player, emperor_arrival).filter(({ state }) => state === TaskState.Claimed);
  return claimed.map(({ id }) => id);
}

function tell(player: Player): void {
  const task = recordsOf(player, emperor_arrival);
  // The claimed ids, and 0 once the great reward is taken. The client compares the length of this
  // list with that of the tasks.
  const reward = [...claimedBy(player), ...greatReward.claimedOf(player)];
  player.send(SC_21900, { actId: emperor_arrival, task, reward });
}

function claimTask(player: Player, id: number): void {
  if (!claimTasks(player, emperor_arrival, id).length) return;
  // Else the client would bring the task back with its next progress.
  tellTasks(player, emperor_arrival);
  tell(player);
}
