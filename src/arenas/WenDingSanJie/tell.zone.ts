/*
 * Gathers a player's ladder, season, sign-up and claimed rewards into one message. It is sent for
 * each player on a new day and by other modules after a change. The sign-up reward is defined here
 * too, as tell has to report whether it was claimed.
 */
import { seasonOf } from '@zone/arenas/Season';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { periodStates } from '@zone/states';
import { goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { recordsOf } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { ladderFor, standingOf } from './ladder.zone';
import { SC_23000 } from './WenDingSanJie.messages';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;

/** For whoever takes part in the season. */
export const signUpReward = new Rewards({
  name: '问鼎三界报名奖励',
  state: periodStates(({ zone }) => seasonOf(zone, SYSTEM).number),
  // Tier 0 means not signed up and yields no reward. The single entry is why tell needs only a
  // length above 0.
  reachedBy: (player) => (standingOf(player).tier ? [{ id: 1, reward: goodsIn(Constant.SignUpReward) }] : []),
});

export default (zone: Zone): void => zone.onDay(tell);

/** Sends a player his whole state. */
export function tell(player: Player): void {
  // Its stage counts from 0, so 1 is added for the client's enum.
  const season = seasonOf(player.zone, SYSTEM);
  const { tier } = standingOf(player);
  const claimed = recordsOf(player, SYSTEM).filter(({ state }) => state === TaskState.Claimed);
  player.send(SC_23000, {
    ...ladderFor(player),
    stage: season.stage + 1,
    endTime: season.stageEnd,
    signUp: tier,
    getReward: signUpReward.claimedOf(player).length > 0,
    getTaskRewards: claimed.map(({ id }) => id),
  });
}
