/** Rows of the table of constants. */
export enum Constant {
  FirstDayOfAwakening = 211_007,
}
