/** Rows of the table of constants. */
export enum Constant {
  MvpReward = 106_503,
  Conquest = 106_510,
  /** Without so many points nobody is the best. */
  MvpPoints = 106_511,
}
