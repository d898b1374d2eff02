/** Rows of the table of constants. */
export enum Constant {
  Purchases = 106_302,
  /** Of a challenge, and of an attack on a territory. */
  Price = 106_303,
  Rewards = 106_304,
  Boxes = 106_305,
}
