/*
 * Fills both recharge pages for samples by calling the controllers as if the zone had sent its
 * messages.
 */
import type { Samples } from '@test/samples';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { JitianHaoLiCtrl } from './JitianHaoLiCtrl';
import { LeijiChongZhiCtrl } from './LeijiChongZhiCtrl';

const TEN_DAYS = 10.3 * DAY;

/**
 * With 136 recharged, the goals of 30, 68 and 128 are reached. Only the first is claimed, so two
 * are ready.
 */
function recharge(): void {
  const endTime = ServerTime.gInst().serverTime + TEN_DAYS;
  LeijiChongZhiCtrl.gInst().SC_21600({ totalRecharge: 136, getList: [1], endTime });
}

export default {
  LeijiChongZhiView: { prepare: recharge, id: UIConstEnum.LeiJiChongZhi },
  JitianHaoLiView: {
    // Four days give one claimed goal, one ready goal (3 days) and four that are still out of
    // reach.
    prepare: () => JitianHaoLiCtrl.gInst().SC_10150({ rechargeDays: 4, round: 1, idList: [101] }),
    id: UIConstEnum.jitianhaoli,
  },
} satisfies Samples;
