/** Of what a place, a tier or a floor brings once, in the order in which it is listed. */
export enum PrizeState {
  Ready,
  Open,
  Taken,
}
