/** Rows of the table of constants. */
export enum Constant {
  Voucher = 213_001,
  ReviewGift = 214_001,
}
