import type { Row } from '@/tables/Tables';
import type { TourStruct } from './Youli.messages';

export const MINUTE = 60;

/** In place of the moment at which the pets left. */
export enum Accepted {
  Never = 0,
  /** The reward is taken. */
  Done = -1,
}

/** The pets are away, or wait with the reward. */
export const isOut = ({ acceptTime }: TourStruct) => acceptTime > 0;

/** A job that nobody has begun takes its whole time, and none takes longer when a clock is late. */
export function secondsLeft({ acceptTime }: TourStruct, minutes: number, now: number): number {
  const whole = minutes * MINUTE;
  if (acceptTime === Accepted.Never) return whole;
  return acceptTime === Accepted.Done ? 0 : Math.min(whole, Math.max(0, acceptTime + whole - now));
}

/** What it costs to skip the rest of a job; nothing when no tier covers it. */
export function speedPrice(
  tiers: readonly Row<'yljs_221'>[],
  seconds: number,
): Row<'yljs_221'>['cost'] | undefined {
  const minutes = Math.floor(seconds / MINUTE);
  return tiers.find(({ min: [range] }) => range && range[0] <= minutes && minutes <= range[1])?.cost;
}
