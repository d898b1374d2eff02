/** What an idle income was paid for. */
export enum IdleReward {
  Quick = 1,
  Claim,
}
