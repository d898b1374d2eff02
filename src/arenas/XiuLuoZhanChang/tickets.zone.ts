import { Tickets } from '@zone/kit/Tickets';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { standing } from './places.zone';
import { CS_31753, SC_31754 } from './XiuLuoZhanChang.messages';

const TICKET = 212301;
const PRICE = 212302;
const MOST_BOUGHT = 212303;
const FREE_A_DAY = 5;

export const tickets = new Tickets({
  ticket: () => goodsIn(TICKET),
  price: () => numberIn(PRICE),
  forSale: () => numberIn(MOST_BOUGHT),
});
const today = dailyState(() => ({ hasFree: false }));

export default (zone: Zone): void => {
  zone.on(CS_31753, (player, { buyTime }) => {
    if (!tickets.buy(player, buyTime)) return;
    player.send(SC_31754, { ...standing(player), buyTime: tickets.boughtBy(player) });
  });
};

/** On the first visit of a day. */
export function giveFreeTickets(player: Player): void {
  if (!today(player).hasFree) award(player, tickets.for(FREE_A_DAY), false);
  today(player).hasFree = true;
}
