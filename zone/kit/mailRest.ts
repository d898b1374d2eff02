import { sendMail } from '@/player/Email/Email.zone';
import { isMadeUp } from '../arenas/contestants';
import { type Goods, gather } from '../goods';
import type { Player } from '../Player';

/** Sends what a player has earned and not claimed when its time is over; nobody writes to who is made up. */
export function mailRest(player: Player, name: string, goods: readonly Goods[]): void {
  const content = `${name}已结束，未领取的奖励随信奉上。`;
  if (goods.length && !isMadeUp(player)) sendMail(player, { title: name, content }, gather(goods));
}
