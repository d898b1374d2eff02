/** The tiles to clear in each round. */
const STEP_SCORE = [80, 120, 150, 180, 210];

export const ROUNDS = STEP_SCORE.length;

export function passScoreOf(round: number): number {
  return STEP_SCORE[round - 1] ?? 0;
}
