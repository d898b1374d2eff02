/** Rows of the table of constants. */
export enum Constant {
  GreatReward = 201_101,
}
