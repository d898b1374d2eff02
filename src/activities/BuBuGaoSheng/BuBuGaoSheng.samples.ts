/*
 * Fills the ladder's view without a zone: two steps taken, the bar at 11 and the great reward not
 * yet claimed.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BuBuGaoShengCtrl } from './BuBuGaoShengCtrl';

const actId = UIConstEnum.bubugaosheng;

export default {
  BuBuGaoShengView: {
    prepare: () =>
      BuBuGaoShengCtrl.gInst().SC_31712({
        actId,
        qs: 1,
        rewardIds: [1, 2],
        process: 11,
        rewardProcess: false,
      }),
    id: UIConstEnum.bubugaosheng,
  },
} satisfies Samples;
