/** Rows of the table of constants. */
export enum Constant {
  Offer = 214_906,
}
