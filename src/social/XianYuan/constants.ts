/** Rows of the table of constants. */
export enum Constant {
  GiftPrice = 215_001,
  Thanks = 215_002,
  Gift = 215_003,
  SecondsBetweenReminders = 215_004,
}
