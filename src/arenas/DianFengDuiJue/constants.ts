/** Rows of the table of constants. */
export enum Constant {
  FreeADay = 212_604,
  Ticket = 212_605,
  TicketPrice = 212_607,
}
