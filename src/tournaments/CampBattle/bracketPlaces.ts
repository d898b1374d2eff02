interface Round {
  /** The first of its matches in the list. */
  readonly match: number;
  /** The middles of the portraits. */
  readonly y: number;
  readonly first: number;
  readonly step: number;
  readonly size: number;
}

/** From the quarter-finals to the champion. */
const ROUNDS: readonly Round[] = [
  { match: 0, y: 840, first: 52, step: 88, size: 84 },
  { match: 4, y: 672, first: 96, step: 176, size: 104 },
  { match: 6, y: 500, first: 184, step: 352, size: 124 },
  { match: 7, y: 292, first: 360, step: 0, size: 168 },
];

export interface BracketPlace {
  readonly x: number;
  readonly y: number;
  readonly size: number;
}

/** Where the n-th fighter of a round stands. */
export function placeIn(round: number, index: number): BracketPlace {
  const { y, first, step, size } = ROUNDS[round] as Round;
  return { x: first + step * index, y, size };
}

/** Both sides of a match, and the place of its winner. */
export function placesOf(match: number): readonly [BracketPlace, BracketPlace, BracketPlace] {
  const round = ROUNDS.findLastIndex((one) => one.match <= match);
  const index = match - (ROUNDS[round]?.match ?? 0);
  return [placeIn(round, 2 * index), placeIn(round, 2 * index + 1), placeIn(round + 1, index)];
}
