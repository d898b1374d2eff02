import { award } from '@/player/Bag/Bag.zone';
import type { Goods } from '../goods';
import type { Player } from '../Player';

/** For what never ends: gives a reward, unless `claimed` holds its id already, and says whether it did. */
export function claimOnce(player: Player, claimed: number[], id: number, reward: readonly Goods[]): boolean {
  if (claimed.includes(id)) return false;
  claimed.push(id);
  award(player, reward);
  return true;
}
