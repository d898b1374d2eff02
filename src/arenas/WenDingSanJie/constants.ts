/** Rows of the table of constants. */
export enum Constant {
  SignUpReward = 211_303,
}
