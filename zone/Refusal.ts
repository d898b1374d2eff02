/** Why the zone refuses something, by the rows of the table of status texts. */
export enum Refusal {
  NotEnough = 1,
  NameEmpty = 2,
  NameTooLong = 3,
  NameTaken = 4,
  LevelTooLow = 5,
  NotForSale = 6,
  Failed = 7,
  NothingReady = 8,
}
