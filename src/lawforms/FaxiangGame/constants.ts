/** The score game's rows among the constants. */
export enum Constant {
  RoundSeconds = 212_751,
  /** The product that closes today's boxes again, and what comes with it. */
  ResetProduct,
  ResetGift,
  /** Who has so many points today has no need to skip a round. */
  SkipLimit = 212_755,
  /** How far the last task has to be for it. */
  SkipProgress,
  SkipReward,
  MonsterPlaces = 212_760,
  BirthPlaces,
  Gain = 212_763,
  Loss,
  DoubledSeconds,
  TurnedSeconds,
  Speed,
  Flow,
  Specials,
  Catcher,
}
