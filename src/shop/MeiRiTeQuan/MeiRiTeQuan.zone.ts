/*
 * Sells the daily privilege: a payment for its product marks it as bought and awards the goods of
 * its row.
 */
import { sell } from '@zone/core/payments';
import { dailyPrivilege, giveDailyPrivilege } from '@zone/core/role';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';

export default (zone: Zone): void => {
  sell(zone, {
    rowsFor: () => allRows('mrtq_616'),
    product: 'czsp',
    // One purchase is enough for good, so a second is refused.
    canBuy: (player) => !dailyPrivilege(player).isBought,
    give(player, { reward }) {
      giveDailyPrivilege(player);
      award(player, reward);
    },
  });
};
