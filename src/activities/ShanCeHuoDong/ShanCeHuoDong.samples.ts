/*
 * Prepares both pop-ups for their samples. For the rebate a made-up message goes straight to the
 * controller, as if the server had sent it.
 */
import type { Samples } from '@test/samples';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ShanCeHuoDongCtrl } from './ShanCeHuoDongCtrl';

/**
 * Returns a function, so that the server time is read when the sample is prepared, not when this
 * module loads.
 */
const rebate = (stage: number) => () =>
  ShanCeHuoDongCtrl.gInst().SC_31800({
    stage,
    recharge: 328,
    rebateNum: 328,
    reward: 0,
    loginDay: 3,
    endTime: ServerTime.gInst().serverTime + DAY,
  });

/**
 * With three days logged in, the sample of the days shows the first three factors as reached.
 */
export default {
  ShanCeiChongzhiView: { prepare: rebate(0), id: UIConstEnum.ShanCeFanLi_QuDao },
  'ShanCeiChongzhiView.days': { prepare: rebate(1), id: UIConstEnum.ShanCeFanLi_QuDao },
  HaoPingYouLiView: { id: UIConstEnum.HaoPingYouLi_QuDao },
} satisfies Samples;
