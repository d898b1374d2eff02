import { seasonOf } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { recordsOf } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ladderFor, standingOf } from './ladder.zone';
import { SC_23000 } from './WenDingSanJie.messages';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;

export default (zone: Zone): void => zone.onDay(tell);

/** Sends a player his whole state. */
export function tell(player: Player): void {
  const season = seasonOf(player.zone, SYSTEM);
  const { tier, hasReward } = standingOf(player);
  const claimed = recordsOf(player, SYSTEM).filter(({ state }) => state === TaskState.Claimed);
  player.send(SC_23000, {
    ...ladderFor(player),
    stage: season.stage + 1,
    endTime: season.stageEnd,
    signUp: tier,
    getReward: hasReward,
    getTaskRewards: claimed.map(({ id }) => id),
  });
}
