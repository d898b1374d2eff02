/** Rows of the table of constants. */
export enum Constant {
  Rest = 201_001,
}
