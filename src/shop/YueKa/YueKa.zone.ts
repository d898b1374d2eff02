/*
 * Runs the cards on the server. A payment is counted towards every card, which starts or prolongs
 * those that reach their sum, and a claim goes through the daily rewards. After either, and on a
 * new day, the player is sent the state of all cards.
 */
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { award } from '@/player/Bag/Bag.zone';
import type { Row } from '@/tables/Tables';
import { CS_31201, SC_31200 } from './YueKa.messages';

const TERM = 30 * DAY;

/** By card: when it ends, and what has been paid towards the next term. */
const cards = playerState(() => new Map<number, { endTime: number; charge: number }>());
const daily = new Rewards({
  name: '月卡',
  state: dailyState,
  // Rows with a running card are the ones whose reward is reached.
  reachedBy: (player) => rows().filter(({ id }) => isActive(player, id)),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    for (const row of rows()) count(player, row, price);
    tell(player);
  });
  zone.on(CS_31201, (player, { id }) => {
    daily.claim(player, id);
    tell(player);
  });
};

const rows = () => allRows('yueka_233');

function cardOf(player: Player, id: number): { endTime: number; charge: number } {
  // The default is stored as well, so that what the callers change on it is kept.
  const card = cards(player).get(id) ?? { endTime: 0, charge: 0 };
  cards(player).set(id, card);
  return card;
}

function isActive(player: Player, id: number): boolean {
  return cardOf(player, id).endTime > player.zone.time;
}

/** What is paid while a card runs prolongs it. */
function count(player: Player, { id, lcje, ljkl }: Row<'yueka_233'>, price: number): void {
  const card = cardOf(player, id);
  card.charge += price;
  // Below the sum the money stays counted for later payments.
  if (card.charge < lcje) return;
  // A running card goes on from its end, a lapsed one from now. The charge restarts at 0 whatever
  // the excess: 90 + 30 against 98 leaves 0, not 22.
  Object.assign(card, { charge: 0, endTime: Math.max(player.zone.time, card.endTime) + TERM });
  // In passing: what was bought has the pop-up.
  award(player, ljkl, false);
}

function tell(player: Player): void {
  const claimed = daily.claimedOf(player);
  player.send(SC_31200, {
    cards: rows().map(({ id }) => {
      return { id, ...cardOf(player, id), reward: Number(claimed.includes(id)) };
    }),
  });
}
