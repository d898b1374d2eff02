import { award } from '@/player/Bag/Bag.zone';
import type { Goods } from '../goods';
import type { Player } from '../Player';
import { mailRest } from './mailRest';
import type { Gift } from './Rewards';

/** Gives a reward, unless `claimed` holds its id already, and says whether it did. */
export function claimOnce(player: Player, claimed: number[], id: number, reward: readonly Goods[]): boolean {
  return claimAll(player, claimed, [{ id, reward }]);
}

/** The same for all that the player has reached, at once. */
export function claimAll(player: Player, claimed: number[], reached: readonly Gift[]): boolean {
  const due = dueOf(claimed, reached);
  claimed.push(...due.map(({ id }) => id));
  const goods = due.flatMap(({ reward }) => reward);
  if (goods.length) award(player, goods);
  return due.length > 0;
}

function dueOf(claimed: readonly number[], reached: readonly Gift[]): Gift[] {
  return reached.filter(({ id }) => !claimed.includes(id));
}

/** What of it the player hasn't claimed when its time is over comes by mail. */
export function mailUnclaimed(
  player: Player,
  name: string,
  claimed: readonly number[],
  reached: readonly Gift[],
): void {
  mailRest(
    player,
    name,
    dueOf(claimed, reached).flatMap(({ reward }) => reward),
  );
}
