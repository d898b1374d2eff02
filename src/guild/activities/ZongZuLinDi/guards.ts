import { LingdiType } from './LingdiType';

const LEVELS: Readonly<Record<LingdiType, number>> = {
  [LingdiType.gaoji]: 45,
  [LingdiType.zhongji]: 25,
  [LingdiType.zhuanshu]: 1,
};

/** What chooses the pets that guard a territory until a player holds it, and how far they have grown. */
export const guardsOf = (kind: LingdiType) => ({ seed: kind, level: LEVELS[kind] });
