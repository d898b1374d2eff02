/** A payment lets the day's reward be claimed once more. */
export enum SecondReward {
  NeedsPayment,
  Ready,
  Taken,
}

/** Claims it in place of a day's row. */
export const SECOND_REWARD = -1;
