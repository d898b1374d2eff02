/** Rows of the table of constants. */
export enum Constant {
  BetPrice = 210_003,
  BetWon = 210_004,
  BetLost = 210_005,
  Phrases = 210_018,
}
