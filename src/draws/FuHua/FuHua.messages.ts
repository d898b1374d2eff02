import { int, one, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';

export const RecruitStruct = message('RecruitStruct', {
  type: int(1),
  /** Today's free hatches. */
  leftFreeCount: int(2),
});
export type RecruitStruct = Of<typeof RecruitStruct>;

export const RewardStruct = message('RewardStruct', {
  /** A pet has its kind as `configId`; what comes besides pets has 0 there. */
  item: one(1, ItemStruct),
  /** 1 when the player never had such a pet. */
  isNewOne: int(2),
});
export type RewardStruct = Of<typeof RewardStruct>;

export enum HatchPayment {
  Currency,
  Eggs,
}

export const SC_802 = message('SC_802', { recruitData: repeated(1, RecruitStruct) });

/** Hatches. */
export const CS_803 = message('CS_803', { type: int(1), count: int(2), costType: int(3) });

/** What has hatched. */
export const SC_804 = message('SC_804', {
  type: int(1),
  totalNum: int(2),
  todayNum: int(3),
  freeNum: int(4),
  rewards: repeated(5, RewardStruct),
});
export type SC_804 = Of<typeof SC_804>;

/** Buys eggs. */
export const CS_805 = message('CS_805', { count: int(1) }, ['SC_202']);
