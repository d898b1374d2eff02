/** The constants of the expeditions. */
export enum TourConst {
  /** The currency of which every job takes some, and how much. */
  Points = 200801,
  /** How many points a player can have. */
  Cap,
  /** From this quality on a job isn't given up without a question. */
  Rare = 200804,
  /** Of another board, in jade. */
  Price = 200806,
  /** The item that pays for one. */
  Permit,
}
