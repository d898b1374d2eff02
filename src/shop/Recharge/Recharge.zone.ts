/*
 * Tells the zone which products are for sale and what a purchase hands out.
 */
import { sell } from '@zone/core/payments';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { JADE } from '@/tables/GoodsList';

/** The first time a heap is doubled. */
export default (zone: Zone): void => {
  sell(zone, {
    rowsFor: () => allRows('chongzhi_602').filter(({ gold }) => gold),
    product: 'id',
    // Product 1 gives 60 + 60 = 120 at first, then 60 + 3 = 63.
    give: (player, { gold, gift }, isFirst) => award(player, [[JADE, 0, gold + (isFirst ? gold : gift)]]),
  });
};
