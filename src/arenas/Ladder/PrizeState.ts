/** Of what a place or a tier brings once, in the order in which it is listed. */
export enum PrizeState {
  Ready,
  Open,
  Taken,
}
