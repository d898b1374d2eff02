/** Rows of the table of constants. */
export enum Constant {
  LevelOfLast = 200_601,
  SweepDay = 200_602,
  SkipLevel = 200_603,
  Healed = 200_604,
  Risen = 200_605,
  LifeOfRisen = 200_606,
  SweepReward = 200_607,
}
