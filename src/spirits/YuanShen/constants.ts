/** Rows of the table of constants. */
export enum Constant {
  /** Which attributes so much experience of the library brings. */
  GainByExperience = 201_301,
}
