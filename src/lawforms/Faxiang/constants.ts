/** Rows of the table of constants. */
export enum Constant {
  PetStar = 212_702,
}
