/*
 * Holds the title pictures by kind of success, such as 2, which ViewReward hands to its header.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'rewardTitle/0': sprite('battle/w-active'),
    'rewardTitle/2': sprite('battle/w-gained'),
    'rewardTitle/3': sprite('battle/w-level'),
    'rewardTitle/5': sprite('battle/w-star'),
    'rewardTitle/6': sprite('battle/w-step'),
    'rewardTitle/7': sprite('battle/w-honour'),
  },
} satisfies PictureTable;
