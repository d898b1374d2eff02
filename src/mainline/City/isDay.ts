import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** The hours at which the day ends and begins. */
const DAYLIGHT = 215201;

/** Whether it is day in the world's towns. */
export function isDay(): boolean {
  const [end = 0, start = 0] = CommonUtils.getConstCfg(DAYLIGHT)?.other[0] ?? [];
  const now = DateUtil.getHours(ServerTime.gInst().serverTime);
  return now >= start * DateUtil.getHoursSecond && now <= end * DateUtil.getHoursSecond;
}
