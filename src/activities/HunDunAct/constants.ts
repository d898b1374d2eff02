/** Rows of the table of constants. */
export enum Constant {
  LastHours = 212_801,
  PriceOfPoints = 212_802,
}
