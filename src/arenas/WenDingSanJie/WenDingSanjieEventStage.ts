/** The stages of a season. */
export enum WenDingSanjieEventStage {
  Registration = 1,
  /** The server forms the groups. */
  Grouping,
  Matching,
  /** The results are on show. */
  Publicity,
}
