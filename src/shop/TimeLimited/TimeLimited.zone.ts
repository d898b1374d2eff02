/*
 * Plays the server's side: it offers packs to players, sells them and tells the client. On each
 * beat a player gets the packs that have become due, and the purchase rules work on the same
 * stored offers. On entering, the player is sent those that still run.
 */
import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Row } from '@/tables/Tables';
import { type LtGiftInfo, SC_10180, SC_10182, SC_10186 } from './TimeLimited.messages';

/**
 * Rows with another trigger type are measured by the days the server has been open.
 */
const AT_LEVEL = 2;

/** Each pack is offered once. */
const offers = playerState(() => new Map<number, LtGiftInfo>());

export default (zone: Zone): void => {
  zone.onEnter((player) =>
    player.send(SC_10180, { giftInfo: [...offers(player).values()].filter(isOn(zone)) }),
  );
  zone.onBeat((player) => {
    // Offers are never removed from the map, so a pack that was bought or has run out isn't
    // offered again.
    for (const row of allRows('B_116'))
      if (!offers(player).has(row.gift_id) && isDue(player, row)) offer(player, row);
  });
  sell(zone, {
    rowsFor: () => allRows('B_116'),
    product: 'recharge_id',
    // A limit of 1 allows a purchase at buyNum 0 and refuses it at 1.
    canBuy(player, { gift_id, limit }) {
      const gift = offers(player).get(gift_id);
      return !!gift && isOn(zone)(gift) && gift.buyNum < limit;
    },
    give(player, { gift_id, reward }) {
      award(player, reward);
      const gift = offers(player).get(gift_id);
      if (!gift) return;
      // Changes the stored offer itself, so canBuy counts this purchase the next time.
      gift.buyNum++;
      player.send(SC_10182, gift);
    },
  });
};

const isOn =
  ({ time }: Zone) =>
  ({ endTime }: LtGiftInfo) =>
    endTime > time;

function isDue({ role, zone }: Player, { trigger_type, trigger_type_value }: Row<'B_116'>): boolean {
  // Reaching more than the value counts too: at level 25, the packs for 10 and 20 are both due.
  const reached = trigger_type === AT_LEVEL ? role.level : zone.calendar.openDays;
  return reached >= trigger_type_value;
}

function offer(player: Player, { gift_id, time }: Row<'B_116'>): void {
  const gift = { giftId: gift_id, buyNum: 0, endTime: player.zone.time + time };
  offers(player).set(gift_id, gift as LtGiftInfo);
  player.send(SC_10186, gift);
}
