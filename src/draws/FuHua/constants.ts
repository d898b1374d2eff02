/** Rows of the table of constants. */
export enum Constant {
  GainOfAPet = 101_001,
  /** Those that the tutorial gives. */
  FirstPets = 101_213,
  Exchange = 107_003,
}
