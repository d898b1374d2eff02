import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const SC_21400 = message('SC_21400', {
  round: int(1),
  /** The number of today within the round. */
  day: int(2),
  /** The days whose rewards are claimed, by their rows. */
  rewardList: repeated(3, int),
  /** Today's second reward, see `SecondReward`. */
  doubleReward: int(4),
  continuousRound: int(5),
  /** The days in a row. */
  continuousDay: int(6),
  continuousList: repeated(7, int),
});
export type SC_21400 = Of<typeof SC_21400>;

/** Claims a day by its row, or `SECOND_REWARD`. */
export const CS_21401 = message('CS_21401', { cfgId: int(1) });

/** Claims a reward for days in a row. */
export const CS_21403 = message('CS_21403', { cfgId: int(1) });
