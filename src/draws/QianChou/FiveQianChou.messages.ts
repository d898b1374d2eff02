import { int, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** A result that was put by, and its place from 1 on. */
export const SaveRewardInfo = message('SaveRewardInfo', { index: int(1), gid: repeated(2, int) });
export type SaveRewardInfo = Of<typeof SaveRewardInfo>;

/** The results of a past day, and which of them was claimed. */
export const OldSaveRewardInfoList = message('OldSaveRewardInfoList', {
  day: int(1),
  saveRewardInfo: repeated(2, SaveRewardInfo),
  rewardIndex: int(3),
});
export type OldSaveRewardInfoList = Of<typeof OldSaveRewardInfoList>;

export const SC_10220 = message('SC_10220', {
  saveRewardInfo: repeated(1, SaveRewardInfo),
  /** The result that waits to take the place of another. */
  newRewardList: repeated(2, int),
  lotteryNum: int(3),
  /** The result that was claimed today, or 0. */
  rewardIndex: int(4),
  /** Seconds until the event ends. */
  leftTime: int(5),
  /** The player's day of the event. */
  loginDay: int(6),
  /** 1 once the player has given the phrase. */
  unlock: int(7),
  oldList: repeated(8, OldSaveRewardInfoList),
});
export type SC_10220 = Of<typeof SC_10220>;

/** A draw's result, and the draws left. */
export const SC_10222 = message('SC_10222', { lotteryNum: int(1), gid: repeated(2, int) });

/** Puts the latest result in the place of another. */
export const CS_10223 = message('CS_10223', { index: int(1) });
export const SC_10224 = message('SC_10224', { index: int(1) });

/** Claims a result. */
export const CS_10225 = message('CS_10225', { index: int(1) });
export const SC_10226 = message('SC_10226', { index: int(1) });

/** Claims the draws that a task brings. */
export const CS_10227 = message('CS_10227', { taskId: int(1) });
export const SC_10228 = message('SC_10228', { lotteryNum: int(1) });

/** Gives the phrase that unlocks the event. */
export const CS_10229 = message('CS_10229', { code: text(1) });

/** Claims a result of a past day. */
export const CS_10231 = message('CS_10231', { day: int(1), index: int(2) });
export const SC_10232 = message('SC_10232', { day: int(1), index: int(2) });
