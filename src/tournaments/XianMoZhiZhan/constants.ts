/** Rows of the table of constants. */
export enum Constant {
  /** Of the day before the war. */
  Gift = 202_701,
  GrabsADay = 202_708,
}
