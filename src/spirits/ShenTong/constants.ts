/** Rows of the table of constants. */
export enum Constant {
  PackOfDraws = 214_603,
}
