/** The constants of the mode. */
export enum Constant {
  MostRobsBought = 205004,
  RobPrice = 205005,
  /** A seat pays every so many seconds. */
  Period = 205006,
  /** What a robber gets of the holder's gains: from and to, in hundredths of a percent. */
  RobbedShare = 205008,
  /** What is paid when a seat is ended early, in hundredths of a percent. */
  EarlyShare = 205009,
  /** A seat can't be left for another one before so many seconds. */
  SecondsBeforeMove = 205010,
  SearchRest = 205011,
  /** What the pass adds to the pay, in hundredths of a percent. */
  Blessing = 205012,
  Rooms = 205013,
  MostRecords = 205014,
  /** What the seat in the mortal world pays, in hundredths of the best one. */
  MortalShare = 205015,
  MostFound = 205016,
  BattleRewards = 205017,
  /** A holder can't be robbed in the first minutes. */
  SafeMinutes = 205018,
}

/** All but the one in the mortal world, which can't be robbed and never is full. */
export const SEATS = 7;
export const MORTAL_SEAT = 8;

/** What is left of the search's rest when it is over. */
export const RESTED = 10;
