import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import { isMadeUp } from '../arenas/contestants';
import { onEnd } from '../core/activities';
import { type Goods, gather } from '../goods';
import type { Player } from '../Player';
import type { Zone } from '../Zone';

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

/** The same for everybody as soon as an activity ends. */
export function mailAtEnd(
  zone: Zone,
  cfgId: number,
  name: string,
  claimedBy: (player: Player) => readonly number[],
  reachedBy: (player: Player) => readonly Gift[],
): void {
  onEnd(zone, cfgId, () => {
    for (const player of zone.players)
      if (!isMadeUp(player)) mailUnclaimed(player, name, claimedBy(player), reachedBy(player));
  });
}

export function mailRest(player: Player, name: string, goods: readonly Goods[]): void {
  const content = `${name}已结束，未领取的奖励随信奉上。`;
  if (goods.length) sendMail(player, { title: name, content }, gather(goods));
}
