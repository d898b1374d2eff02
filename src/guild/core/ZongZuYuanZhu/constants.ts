/** Rows of the table of constants. */
export enum Constant {
  FreeHelps = 106_202,
  PaidHelps = 106_203,
  Price = 106_204,
  HelpsNeeded = 106_206,
}
