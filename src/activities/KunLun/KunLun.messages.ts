import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** The whole event. */
export const SC_31720 = message('SC_31720', {
  qs: int(1),
  actId: int(2),
  /** The passes that are bought. */
  hasOrder: repeated(3, int),
  /** Up to which points the free, the advanced and the luxury track are claimed. */
  rewardPoint: int(4),
  rewardPointPub: int(5),
  rewardPointPubPub: int(6),
  /** The gifts that are taken, each as often as it was. */
  hasRewardGift: repeated(7, int),
});

/** Claims all of the pass, or with 1 opens the box. */
export const CS_31721 = message('CS_31721', { type: int(1) });

/** Asks for a page of the ranking; the first one is 1. */
export const CS_31723 = message('CS_31723', { page: int(1) });
export const SC_31724 = message('SC_31724', {
  page: int(1),
  ranks: repeated(2, RankStruct),
  myRank: one(3, RankStruct),
});
export type SC_31724 = Of<typeof SC_31724>;

/** Takes a free gift. */
export const CS_31725 = message('CS_31725', { rewardGift: int(1) });

/** What each source has given. */
export const SC_31728 = message('SC_31728', { sourceValue: repeated(1, KVLongValue) });

/** Claims a task. */
export const CS_31729 = message('CS_31729', { taskId: int(1) });
