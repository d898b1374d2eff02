/** Rows of the table of constants. */
export enum Constant {
  PetStar = 212_702,
  /** Before this star no form awakens. */
  AwakeningStar = 212_704,
}
