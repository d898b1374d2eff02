/** What the pictorial knows of a kind. Those that the player has never had are not in it. */
export enum Collected {
  RewardWaits = 1,
  RewardTaken,
}
