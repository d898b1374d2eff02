/** How a tier of the daily reward stands. */
export enum TierState {
  Ready,
  Ahead,
  Collected,
  Passed,
}
