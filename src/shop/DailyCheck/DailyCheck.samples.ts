import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { WelfareCtrl } from './WelfareCtrl';

/** The ninth day: one of the former ones is still to be claimed. */
const prepare = () =>
  WelfareCtrl.gInst().SC_21400({
    round: 1,
    day: 9,
    rewardList: [101, 102, 103, 105, 106, 107, 108, 109],
    doubleReward: 0,
    continuousRound: 1,
    continuousDay: 5,
    continuousList: [101],
  });

export default { DailyCheckView: { prepare, id: UIConstEnum.daily_check } } satisfies Samples;
