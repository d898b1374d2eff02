/** Rows of the table of constants. */
export enum Constant {
  UnlinkPrice = 101_009,
}
