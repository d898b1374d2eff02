import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** Which conditions of a stage have ever been met. */
export const PassStruct = message('PassStruct', { id: int(1), finishIds: repeated(2, int) });
export type PassStruct = Of<typeof PassStruct>;

export const SC_30300 = message('SC_30300', {
  maxPass: int(1),
  passData: repeated(2, PassStruct),
  /** The boxes that are collected. */
  rewards: repeated(3, int),
  dayRewarded: int(4),
  lastDayStar: int(5),
});
export type SC_30300 = Of<typeof SC_30300>;

/** Challenges a stage. */
export const CS_30301 = message('CS_30301', { id: int(1) });
/** The challenge is taken; its battle follows. */
export const SC_30302 = message('SC_30302', {});

/** Collects a star box. */
export const CS_30303 = message('CS_30303', { id: int(1) });
export const SC_30304 = message('SC_30304', { rewards: repeated(1, int) });
/** Collects the daily reward. */
export const CS_30305 = message('CS_30305', { id: int(1) });
export const SC_30306 = message('SC_30306', {});

export const SC_30308 = message('SC_30308', { passData: one(1, PassStruct) });
