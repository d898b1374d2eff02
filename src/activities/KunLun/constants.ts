/** Rows of the table of constants. */
export enum Constant {
  Box = 212_201,
}
