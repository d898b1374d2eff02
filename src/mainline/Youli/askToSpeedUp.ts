import { Handler } from '@/core/utils/Handler';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { leftOf } from './leftOf';
import { speedPrice } from './times';
import type { TourStruct } from './Youli.messages';
import { YouliCtrl } from './YouliCtrl';

/** Offers to end a job at once, for as much jade as the time left is worth. */
export function askToSpeedUp(job: TourStruct): void {
  const [price] = speedPrice(Object.values(Config.yljs_221), leftOf(job)) ?? [];
  if (!price) return;
  CommonUtils.openComAlert({
    text: `是否消耗${price[2]}仙玉加速完成任务?`,
    onOK: Handler.create(null, () => YouliCtrl.gInst().CS_30605(job.key)),
  });
}
