import { award } from '@/player/Bag/Bag.zone';
import type { Goods } from '../goods';
import type { Player } from '../Player';

interface Gift {
  readonly id: number;
  readonly reward: readonly Goods[];
}

/** Gives what the player hasn't claimed yet, all at once, and says whether there was anything. */
export function claimOnce(player: Player, claimed: number[], gifts: readonly Gift[]): boolean {
  const due = gifts.filter(({ id }) => !claimed.includes(id));
  claimed.push(...due.map(({ id }) => id));
  if (due.length)
    award(
      player,
      due.flatMap(({ reward }) => reward),
    );
  return due.length > 0;
}
