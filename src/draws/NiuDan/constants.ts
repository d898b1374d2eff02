/** Rows of the table of constants. */
export enum Constant {
  Balls = 215_303,
}
