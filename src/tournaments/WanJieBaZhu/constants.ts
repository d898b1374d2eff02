/** Rows of the table of constants. */
export enum Constant {
  /** For a right guess. */
  Prize = 212_406,
}
