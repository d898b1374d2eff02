/*
 * Supplies the reward pop-up with three sample items.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { makeItemListArr } from '../common/itemLists';

export default {
  ViewReward: {
    id: UIConstEnum.reward_show,
    // A getter, so the items are made when they are read, not on import.
    get data() {
      return makeItemListArr([
        [4, 0, 50],
        [5, 0, 12000],
        [3, 0, 800],
      ]);
    },
  },
} satisfies Samples;
