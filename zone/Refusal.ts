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
  PetsTooLow = 9,
  NoGuild = 10,
}

/** What fills the places of a text, by its number: a feature adds its own texts where it refuses with them. */
export interface Places {
  [Refusal.LevelTooLow]: [level: number];
  [Refusal.PetsTooLow]: [level: number];
}

export type Filling<Code extends number> = Code extends keyof Places ? Places[Code] : [];
