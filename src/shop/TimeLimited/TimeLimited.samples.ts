/*
 * Fills the controller with packs before either view is opened as a sample, by calling its
 * SC_10180 handler directly.
 */
import type { Samples } from '@test/samples';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LtGiftInfo, SC_10180 } from './TimeLimited.messages';
import { TimeLimitedCtrl } from './TimeLimitedCtrl';

function offer(): void {
  // In seconds, so a little under the ten hours that the table gives.
  const endTime = ServerTime.gInst().serverTime + 35_000;
  // The first three are for TimeLimitedView, the last two for WakeUpGiftView, one for each of its
  // tabs.
  const giftInfo = [10_001, 10_002, 10_003, 10_004, 10_005].map((giftId) =>
    LtGiftInfo.create({ giftId, endTime }),
  );
  TimeLimitedCtrl.gInst().SC_10180(SC_10180.create({ giftInfo }));
}

export default {
  TimeLimitedView: { prepare: offer, id: UIConstEnum.timeLimited, sweep: 'once' },
  WakeUpGiftView: { prepare: offer, id: UIConstEnum.wakeUpLimited, sweep: 'once' },
} satisfies Samples;
