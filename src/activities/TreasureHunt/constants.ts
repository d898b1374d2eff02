/** Rows of the table of constants. */
export enum Constant {
  Hammer = 212_501,
}
