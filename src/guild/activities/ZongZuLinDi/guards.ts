import { LingdiType } from './LingdiType';

/** How far the pets have grown that guard a territory until a player holds it. */
export const GUARD_LEVELS: Readonly<Record<LingdiType, number>> = {
  [LingdiType.gaoji]: 45,
  [LingdiType.zhongji]: 25,
  [LingdiType.zhuanshu]: 1,
};
