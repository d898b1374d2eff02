/** In which time a good can be bought only so often. */
export enum Limit {
  Day = 1,
  Week,
  Month,
  Life,
  /** As `Day`. */
  Today,
}
