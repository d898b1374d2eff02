/** The stages of a run, as the server counts them down. */
export enum EStatus {
  zhengsai = 8,
  haixuan = 9,
  signUpIng = 10,
  /** The overlords rule until the next run. */
  unopened = 11,
}

/** By their numbers. */
export const ALL_CAMPS = [1, 2, 3, 4] as const;

/** How a match has ended. */
export enum MatchResult {
  Open = 0,
  One,
  Two,
  NoWinner,
}

/** The rounds of the knock-out by their type: the name, and where their matches stand in the bracket. */
export const ROUNDS: Readonly<
  Record<number, { readonly name: string; readonly matches: readonly number[] }>
> = {
  8: { name: '八强赛', matches: [0, 1, 2, 3] },
  4: { name: '半决赛', matches: [4, 5] },
  1: { name: '决赛', matches: [6] },
};
export const FINAL = 6;
