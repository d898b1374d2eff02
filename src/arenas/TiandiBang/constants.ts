/** Rows of the table of constants. */
export enum Constant {
  /** Other opponents can be asked for after so many seconds. */
  Cooldown = 200_402,
  TicketPrice = 200_406,
  Ticket = 200_409,
  TicketsADay = 200_412,
  /** After so many fights they can be skipped. */
  FightsToSkip = 200_419,
}
