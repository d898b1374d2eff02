import { startActivity } from '@zone/core/activities';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { claimTasks, keepTasks, recordsOf, tellTasks } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_21901, SC_21900 } from './ActEmperorArrival.messages';

const { emperor_arrival } = UIConstEnum;
const GREAT_REWARD = 201101;

const claimed = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  keepTasks(zone, emperor_arrival, () =>
    Object.values(table('rhjl_225')).map(({ id, type, value, reward }) => {
      return { id, kind: type, goal: value.at(-1) ?? 0, reward };
    }),
  );
  startActivity(zone, emperor_arrival, tell, { days: 14, from: 50 });
  zone.on(CS_21901, (player, { cfgId }) => {
    if (cfgId) claimTask(player, cfgId);
    else claimGreatReward(player);
  });
};

function tell(player: Player): void {
  const task = recordsOf(player, emperor_arrival);
  player.send(SC_21900, { actId: emperor_arrival, task, reward: [...claimed(player)] });
}

function claimTask(player: Player, id: number): void {
  if (!claimTasks(player, emperor_arrival, id).length) return;
  claimed(player).add(id);
  // Else the client would bring the task back with its next progress.
  tellTasks(player, emperor_arrival);
  tell(player);
}

function claimGreatReward(player: Player): void {
  if (claimed(player).size !== Object.keys(table('rhjl_225')).length) return;
  claimed(player).add(0);
  award(player, goodsIn(GREAT_REWARD));
  tell(player);
}
