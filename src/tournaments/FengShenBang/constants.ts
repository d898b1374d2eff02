/** Rows of the table of constants. */
export enum Constant {
  PacketSeconds = 202_014,
  BetUnit = 202_018,
  BetPrize = 202_019,
}
