import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';

interface Term {
  readonly startTime: number;
  readonly endTime: number;
}

/** How long an event still runs, after the words given. */
export function termText({ startTime, endTime }: Term, words: string): string {
  const { serverTime } = ServerTime.gInst();
  if (serverTime < startTime) return '活动未开始';
  if (serverTime >= endTime) return '活动已结束';
  return words + DateUtil.formatUsedTime2(endTime - serverTime);
}
