/** Rows of the table of constants. */
export enum Constant {
  Prizes = 206_001,
  Ticket = 206_003,
}
