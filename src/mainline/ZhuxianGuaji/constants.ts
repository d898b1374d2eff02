/** Rows of the table of constants. */
export enum Constant {
  MostMinutes = 101_101,
}
