import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Row } from '@/tables/Tables';
import { CS_23909, SC_23906 } from './YaoLing.messages';

/** The gifts that a player has had today. */
export const giftsOf = dailyState(() => new Set<number>());

export default (zone: Zone): void => {
  // The list of a new day has to be told for itself: an open ladder hears of nothing else.
  zone.onDay(tell);
  zone.on(CS_23909, (player, { id }) => {
    const gift = table('yllz_268')[id];
    if (gift?.sfmf && isNext(player, gift)) give(player, gift);
  });
  sell(zone, {
    rowsFor: () => Object.values(table('yllz_268')),
    product: 'czsp',
    canBuy: isNext,
    give,
  });
};

function isNext(player: Player, { ID, qz }: Row<'yllz_268'>): boolean {
  const gifts = giftsOf(player);
  return !gifts.has(ID) && (!qz || gifts.has(qz));
}

function tell(player: Player): void {
  player.send(SC_23906, { giftList: [...giftsOf(player)] });
}

function give(player: Player, { ID, reward }: Row<'yllz_268'>): void {
  giftsOf(player).add(ID);
  award(player, reward);
  tell(player);
}
