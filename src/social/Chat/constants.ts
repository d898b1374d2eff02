/** Rows of the table of constants. */
export enum Constant {
  LongestText = 200_103,
  ReportsADay = 207_001,
}
