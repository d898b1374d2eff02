/** What is told of the tower, by the rows of `guangbo_207`. */
export enum News {
  Build = 2631,
  Floor,
  GoldenFloor,
}
