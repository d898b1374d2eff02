/** Rows of the table of constants. */
export enum Constant {
  RechargeToFound = 106_003,
  PriceToFound = 106_004,
  Emblems = 106_005,
  PriceOfName = 106_006,
  SecondsToRecruit = 106_009,
}
