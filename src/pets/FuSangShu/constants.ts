/** Rows of the table of constants. */
export enum Constant {
  MostStars = 101_002,
  FewestStars = 101_003,
  TrainingPrice = 101_004,
}
