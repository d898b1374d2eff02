import { ServerTime } from '@/core/time/ServerTime';
import { Config } from '@/tables/Config';
import { isOut, secondsLeft } from './times';
import type { TourStruct } from './Youli.messages';

/** The seconds that a job still takes. One that the tables don't know never ends. */
export function leftOf(job: TourStruct): number {
  const row = Config.yljc_221[job.id];
  return row ? secondsLeft(job, row.ylsc, ServerTime.gInst().serverTime) : Infinity;
}

/** The pets are back, and wait with the reward. */
export const isReady = (job: TourStruct) => isOut(job) && !leftOf(job);
