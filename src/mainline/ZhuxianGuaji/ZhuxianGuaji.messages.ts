import { int, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

/** The whole state of the main line. */
export const SC_550 = message('SC_550', {
  /** The highest cleared stage; 0 before the first win. */
  insId: int(1),
  /** Idle income counts from here on; 0 while there is none. */
  rewardStartTime: int(2),
  receiveId: int(3),
  /** Today's quick idles. */
  fastOnHookTimes: int(4),
  loginRewardId: repeated(5, int),
  maxFastOnHookTimes: int(6),
});

/** Challenges a stage. */
export const CS_551 = message('CS_551', { insId: int(1) });

/** A stage is cleared. */
export const SC_554 = message('SC_554', { insId: int(1) });

/** The idle income that was claimed with CS_555, and the minutes that it pays for. */
export const SC_556 = message('SC_556', {
  rewardStartTime: int(1),
  rewardList: repeated(2, ItemStruct),
  onHookRewardTime: int(3),
});

/** The income of a quick idle, asked for with CS_557. */
export const SC_558 = message('SC_558', { fastOnHookTimes: int(1), rewardList: repeated(2, ItemStruct) });

/** What has been earned since the last claim, asked for with CS_561. */
export const SC_562 = message('SC_562', { rewardList: repeated(1, ItemStruct) });

/** How many quick idles a day allows from now on. */
export const SC_564 = message('SC_564', { maxFastOnHookTimes: int(1) });

export const SC_20100 = message('SC_20100', { info: repeated(1, KeyLongValue) });
