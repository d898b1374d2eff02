/** Rows of the table of constants. */
export enum Constant {
  ChestPrice = 200_501,
  Chest = 200_502,
}
