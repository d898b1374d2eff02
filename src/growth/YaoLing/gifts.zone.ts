import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { CS_23909, SC_23906 } from './YaoLing.messages';

/** A ladder that begins anew every day. */
export const gifts = new PackShop(
  ({ zone }) =>
    allRows('yllz_268').map(({ ID: id, qz: after, xgcs: limit, czsp: product, reward }) => {
      return { id, after, limit, period: zone.calendar.openDays, product, reward };
    }),
  tell,
);

export default (zone: Zone): void => {
  // The list of a new day has to be told for itself: an open ladder hears of nothing else.
  zone.onDay(tell);
  zone.on(CS_23909, (player, { id }) => gifts.take(player, id));
  gifts.serve(zone);
};

function tell(player: Player): void {
  player.send(SC_23906, { giftList: gifts.takenBy(player) });
}
