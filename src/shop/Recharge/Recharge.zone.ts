import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { JADE } from '@/tables/GoodsList';

/** The first time a heap is doubled. */
export default (zone: Zone): void => {
  zone.onPurchase((player, chargeId, isFirst) => {
    const { gold, gift } = table('chongzhi_602')[chargeId];
    if (gold) award(player, [[JADE, 0, gold + (isFirst ? gold : gift)]]);
  });
};
