/** Rows of the table of constants. */
export enum Constant {
  /** Which share of all artefacts goes to the pets, in hundredths of a percent. */
  ShareOfPets = 211_004,
  FirstDayOfAwakening = 211_007,
}
