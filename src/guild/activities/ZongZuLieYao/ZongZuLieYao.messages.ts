import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** A box of a boss, and who has opened it. */
export const BoxRewardStruct = message('BoxRewardStruct', {
  /** From 1 on. */
  index: int(1),
  /** 0 while it is closed. */
  memberId: int(2),
  name: text(3),
  rewardId: int(4),
});
export type BoxRewardStruct = Of<typeof BoxRewardStruct>;

export const BossStruct = message('BossStruct', {
  id: int(1),
  /** What is left of its health, in percent. */
  hpPer: int(2),
  /** 0 once it is defeated. */
  state: int(3),
  rewards: repeated(4, BoxRewardStruct),
});
export type BossStruct = Of<typeof BossStruct>;

/** What a member has done to all bosses. */
export const HurtStruct = message('HurtStruct', { memberId: int(1), hurt: int(2) });
export type HurtStruct = Of<typeof HurtStruct>;

/** The challenges that are left, and how many were bought today. */
const challengeTime = one(4, KVLongValue);

export const SC_30100 = message('SC_30100', { bossStruct: one(1, BossStruct) });

export const SC_30102 = message('SC_30102', {
  stage: int(1),
  /** Those of former stages, too. */
  bossList: repeated(2, BossStruct),
  /** The stages whose reward is claimed. */
  stepRewardSet: repeated(3, int),
  challengeTime,
  /** Whoever has done most stands first. */
  hurtList: repeated(5, HurtStruct),
});
export type SC_30102 = Of<typeof SC_30102>;

/** Opens a box. */
export const CS_30103 = message('CS_30103', { id: int(1), index: int(2) });
export const SC_30104 = message('SC_30104', { id: int(1), rewards: one(2, BoxRewardStruct) });

/** Claims the reward of a stage. */
export const CS_30105 = message('CS_30105', { step: int(1) });
export const SC_30106 = message('SC_30106', { step: int(1) });

/** Challenges a boss. */
export const CS_30107 = message('CS_30107', { id: int(1) });
export const SC_30108 = message('SC_30108', { challengeTime });

/** Buys a challenge. Whatever members do to a boss is told under a neighbouring number. */
export const CS_30109 = message('CS_30109', {}, ['SC_30110']);
export const SC_30110 = message('SC_30110', { challengeTime });

export const SC_30112 = message('SC_30112', { hurtList: repeated(1, HurtStruct) });
