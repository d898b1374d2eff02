/*
 * Adds up what a player pays during the server's first 30 days and grants a reward for each amount
 * reached. Payments, claims and new days all end in the same message with the whole state.
 */
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { periodStates } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { CS_21601, SC_21600 } from './LeijiChongZhi.messages';

/**
 * Has to agree with the open days in the L_118 rows.
 */
const DAYS = 30;

/**
 * The period is 1 while the offer runs and 0 afterwards; the total and the claims both hang on it.
 */
const state = periodStates(({ zone }) => Number(endOf(zone) > 0));
const recharged = state(() => ({ totalRecharge: 0 }));
const goals = new Rewards({
  name: '累计充值',
  state,
  // A total of 68 reaches the rows of 30 and 68, since an equal price counts.
  reachedBy: (player) =>
    allRows('L_118')
      .filter(({ price }) => price <= recharged(player).totalRecharge)
      .map(({ ID: id, jlnr: reward }) => ({ id, reward })),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    if (endOf(zone)) recharged(player).totalRecharge += price;
    tell(player);
  });
  zone.on(CS_21601, (player, { id }) => {
    // A refused claim gets no answer.
    if (goals.claim(player, id)) tell(player);
  });
};

/** 0 once the server's first month is over. */
function endOf({ calendar, time }: Zone): number {
  // The beginning of day 31, at which very moment the offer is already over.
  const end = calendar.beginOf(DAYS + 1);
  return end > time ? end : 0;
}

function tell(player: Player): void {
  player.send(SC_21600, {
    ...recharged(player),
    getList: goals.claimedOf(player),
    endTime: endOf(player.zone),
  });
}
