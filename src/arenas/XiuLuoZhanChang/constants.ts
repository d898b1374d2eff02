/** Rows of the table of constants. */
export enum Constant {
  Ticket = 212_301,
  TicketPrice = 212_302,
  TicketsADay = 212_303,
  Rewards = 212_307,
  FightsToSkip = 212_308,
}
