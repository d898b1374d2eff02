/** Rows of the table of constants. */
export enum Constant {
  FirstSlowLevel = 101_005,
  /** From this star on immortal steps lead to the next one. */
  FirstImmortalStar = 101_006,
  FirstDayOfChaos = 101_010,
}
