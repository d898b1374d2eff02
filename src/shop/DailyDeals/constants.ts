/** Rows of the table of constants. */
export enum Constant {
  Bundle = 203_001,
  Discount = 203_002,
}
