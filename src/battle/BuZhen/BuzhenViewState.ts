/** What a formation is opened for. */
export enum BuzhenViewState {
  /** To edit it. */
  default = 0,
  /** To fight with it: the enemy stands opposite. */
  attack = 2,
}
