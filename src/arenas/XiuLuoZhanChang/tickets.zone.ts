/*
 * Sells the arena's tickets and gives some away once a day. A purchase is answered with the
 * player's standing and the number bought.
 */
import { Tickets } from '@zone/kit/Tickets';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { Constant } from './constants';
import { standing } from './places.zone';
import { CS_31753, SC_31754 } from './XiuLuoZhanChang.messages';

const FREE_A_DAY = 5;

/**
 * Functions, so the tables are read when asked, not while this module loads.
 */
export const tickets = new Tickets({
  ticket: () => goodsIn(Constant.Ticket),
  price: () => numberIn(Constant.TicketPrice),
  forSale: () => numberIn(Constant.TicketsADay),
});
const today = dailyState(() => ({ hasFree: false }));

export default (zone: Zone): void => {
  zone.on(CS_31753, (player, { buyTime }) => {
    // A refused purchase gets no SC_31754.
    if (!tickets.buy(player, buyTime)) return;
    player.send(SC_31754, { ...standing(player), buyTime: tickets.boughtBy(player) });
  });
};

/** On the first visit of a day. */
export function giveFreeTickets(player: Player): void {
  // The flag is checked before it is set, so a second visit that day awards nothing.
  if (!today(player).hasFree) award(player, tickets.for(FREE_A_DAY), false);
  today(player).hasFree = true;
}
