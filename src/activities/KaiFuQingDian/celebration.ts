/** The pages of a day of the seven-day targets. */
export enum Page {
  Targets = 1,
  Gifts,
}

/** What the limited exchange takes, by its period. */
export const TOKENS: readonly number[] = [3100170, 3100171];

export const tokenOf = (period: number) => TOKENS[period - 1] ?? 0;
