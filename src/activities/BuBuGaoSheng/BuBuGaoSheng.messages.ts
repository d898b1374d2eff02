import { bool, int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const SC_31712 = message('SC_31712', {
  actId: int(1),
  /** The period. */
  qs: int(2),
  /** The steps taken: one entry each time. */
  rewardIds: repeated(3, int),
  /** How far the great reward has come, and whether it is claimed. */
  process: int(4),
  rewardProcess: bool(5),
});
export type SC_31712 = Of<typeof SC_31712>;

/** Claims a free step. */
export const CS_31713 = message('CS_31713', { actId: int(1), rewardId: int(2) });

/** Claims the great reward. */
export const CS_31715 = message('CS_31715', { actId: int(1), rewardId: int(2) });
