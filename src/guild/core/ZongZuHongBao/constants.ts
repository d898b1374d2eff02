/** Rows of the table of constants. */
export enum Constant {
  GrabsADay = 106_101,
}
