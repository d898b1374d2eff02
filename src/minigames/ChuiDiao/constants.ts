/** Rows of the table of constants. */
export enum Constant {
  /** The narrowest and the widest zone, in hundredths of the bar. */
  ZoneWidths = 211_401,
  /** From this level on the rod lifts by itself. */
  AutomaticFrom = 211_402,
  MostBaitsShown = 211_405,
  /** In which each drift bottle is free. */
  BottleHours = 211_406,
  BaitsInBottle = 211_407,
  /** Of a bottle at another hour. */
  LatePrice = 211_408,
  BaitPrice = 211_409,
  BaitsADay = 211_410,
  /** The highest levels, by quality. */
  LevelCaps = 211_411,
}
