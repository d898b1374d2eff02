/** Rows of the table of constants. */
export enum Constant {
  StaminaPrice = 215_504,
}
