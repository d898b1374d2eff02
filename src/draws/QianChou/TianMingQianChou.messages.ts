import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { SaveRewardInfo } from './FiveQianChou.messages';

export const SC_22800 = message('SC_22800', {
  actId: int(1),
  saveRewardInfo: repeated(2, SaveRewardInfo),
  /** The result that waits to take the place of another. */
  newRewardList: repeated(3, int),
  lotteryNum: int(4),
  /** The result that was claimed today, or 0. */
  getRewardIndex: int(5),
  cfgId: int(6),
  /** When the player can draw anew, and how often that still comes. */
  resetTime: int(7),
  resetNum: int(8),
});
export type SC_22800 = Of<typeof SC_22800>;

/** Draws. */
export const CS_22801 = message('CS_22801', { actId: int(1) });
export const SC_22802 = message('SC_22802', { actId: int(1), lotteryNum: int(2), gid: repeated(3, int) });

/** Puts the latest result in the place of another. */
export const CS_22803 = message('CS_22803', { actId: int(1), index: int(2) });
export const SC_22804 = message('SC_22804', { actId: int(1), index: int(2) });

/** Claims a result. */
export const CS_22805 = message('CS_22805', { actId: int(1), index: int(2) });
export const SC_22806 = message('SC_22806', { actId: int(1), index: int(2) });

/** Claims the draws that a task brings. */
export const CS_22807 = message('CS_22807', { actId: int(1), taskId: int(2) });
export const SC_22808 = message('SC_22808', { actId: int(1), lotteryNum: int(2) });
