import type { Player } from '../Player';

/** Who meets in a knock-out: the first two, the next two and so on. */
export function pairsOf(players: readonly Player[]): (readonly [Player, Player])[] {
  return players.flatMap((one, index) => {
    const two = players[index + 1];
    return index % 2 || !two ? [] : [[one, two] as const];
  });
}
