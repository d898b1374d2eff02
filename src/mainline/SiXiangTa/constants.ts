/** Rows of the table of constants. */
export enum Constant {
  ChallengesADay = 214_302,
  Redraw = 214_306,
  Invitation = 214_310,
  HelpsADay = 214_312,
}
