/** For how long the limit of a pack counts. */
export enum PackTerm {
  Week = 1,
  Month,
}
