/** Rows of the table of constants. */
export enum Constant {
  /** How often a day a beast can be fought for damage. */
  TrialFights = 107_551,
}
