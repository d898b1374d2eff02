import type { GuessStruct } from './FengShenBang.messages';

/** How many have guessed a candidate for a place. */
export function countFor({ guessNum }: GuessStruct, place: number): number {
  return guessNum.find(({ guessRank }) => guessRank === place)?.num ?? 0;
}
