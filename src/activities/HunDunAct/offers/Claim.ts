/** What is claimed of the pass. */
export enum Claim {
  All,
  Free,
  Paid,
}
