/** The pages that show how it stands with a reward. */
export enum RewardPage {
  /** The player has yet to earn it. */
  Away,
  Claimable,
  Claimed,
}

/** A state other than 0 says that the reward was claimed. */
export function rewardPage(isEarned: boolean, state: number): RewardPage {
  if (!isEarned) return RewardPage.Away;
  return state === 0 ? RewardPage.Claimable : RewardPage.Claimed;
}
