/**
 * Steps of the review gift; the numbers travel in messages and choose the view's page, so their
 * order matters.
 */
export enum ReviewState {
  Waiting,
  Visited,
  Claimed,
}
