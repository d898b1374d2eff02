/*
 * Sells privilege cards for money or for goods and keeps when each ends. Both ways meet in give,
 * which sets the end, awards the goods and tells the client.
 */
import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { award } from '@/player/Bag/Bag.zone';
import type { Row } from '@/tables/Config';
import { CS_20103, SC_20102 } from './TeQuan.messages';

const FOREVER = -1;

/** When each of the player's cards ends. */
const cards = playerState(() => new Map<number, number>());

export default (zone: Zone): void => {
  zone.onDay((player) => tell(player, [...cards(player).keys()]));
  sell(zone, {
    rowsFor: () => allRows('zstq_231'),
    product: 'czsp',
    // A timed card may be bought again while it runs; an endless one may not.
    canBuy: (player, { id }) => cards(player).get(id) !== FOREVER,
    give,
  });
  zone.on(CS_20103, (player, { cfgId }) => {
    const card = table('zstq_231')[cfgId];
    // Charging comes last, so an unknown card or one without a cost takes nothing.
    if (card?.cost.length && player.charge(card.cost)) give(player, card);
  });
};

/** A card that still runs is prolonged. */
function give(player: Player, { id, czts, jlzs }: Row<'zstq_231'>): void {
  // With 5 days left, 30 more make 35; a lapsed card starts from now.
  const from = Math.max(player.zone.time, cards(player).get(id) ?? 0);
  cards(player).set(id, czts ? from + czts * DAY : FOREVER);
  award(player, jlzs);
  tell(player, [id]);
}

function tell(player: Player, ids: readonly number[]): void {
  const infoList = ids.map((cfgId) => ({ cfgId, time: cards(player).get(cfgId) }));
  player.send(SC_20102, { infoList });
}
