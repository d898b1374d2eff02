import { award } from '@/player/Bag/Bag.zone';
import type { Goods } from '../goods';
import type { Player } from '../Player';

interface Gift {
  readonly id: number;
  readonly reward: readonly Goods[];
}

/** Gives a reward, unless `claimed` holds its id already, and says whether it did. */
export function claimOnce(player: Player, claimed: number[], id: number, reward: readonly Goods[]): boolean {
  return claimAll(player, claimed, [{ id, reward }]);
}

/** The same for all that the player has reached, at once. */
export function claimAll(player: Player, claimed: number[], reached: readonly Gift[]): boolean {
  const due = reached.filter(({ id }) => !claimed.includes(id));
  claimed.push(...due.map(({ id }) => id));
  const goods = due.flatMap(({ reward }) => reward);
  if (goods.length) award(player, goods);
  return due.length > 0;
}
