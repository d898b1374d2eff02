/** Rows of the table of constants. */
export enum Constant {
  BothFunds = 202_401,
}
