/*
 * Plays the server's part: it counts days and payments for each player who is welcome, checks
 * claims against those counts, and reports the outcome through tell.
 */
import { claimOnce } from '@zone/kit/claimOnce';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { CS_24021, CS_24023, SC_24000, SC_24002 } from './Transfer.messages';

/** From this day of the server on it welcomes players of others. */
const FIRST_DAY = 22;

/**
 * The lists days and goals hold the bh of claimed rows, while day and recharge are only ever
 * raised.
 */
const moved = playerState(() => ({ day: 0, recharge: 0, days: [] as number[], goals: [] as number[] }));
const today = dailyState(() => ({ isCounted: false }));

export default (zone: Zone): void => {
  zone.onDay((player) => {
    if (isWelcome(player)) countDay(player);
  });
  zone.onPayment((player, { price }) => {
    if (!isWelcome(player)) return;
    // Only payments made while the player is welcome count; earlier ones are not added afterwards.
    moved(player).recharge += price;
    tell(player);
  });
  zone.on(CS_24021, (player, { id }) => {
    const { day, days } = moved(player);
    const row = table('zddl_269')[id];
    // An id without a row, such as the 0 that the page sends when no day is chosen, is refused
    // here.
    if (row && row.ts <= day && claimOnce(player, days, id, row.reward)) tell(player);
    else player.refuse(Refusal.NothingReady);
  });
  zone.on(CS_24023, (player, { id }) => {
    const { recharge, goals } = moved(player);
    const row = table('zdlc_269')[id];
    if (row && row.lc <= recharge && claimOnce(player, goals, id, row.reward)) tell(player);
  });
};

const isWelcome = ({ zone }: Player) => zone.calendar.openDays >= FIRST_DAY;

/**
 * The daily flag keeps a second call on the same day from counting twice, but the state is sent
 * either way.
 */
function countDay(player: Player): void {
  if (!today(player).isCounted) moved(player).day++;
  today(player).isCounted = true;
  tell(player);
}

/**
 * The order matters: the client decides on the entry icon at SC_24002 and needs the claimed days
 * from SC_24000 by then.
 */
function tell(player: Player): void {
  const { day, recharge, days, goals } = moved(player);
  player.send(SC_24000, { day, rewardList: days });
  player.send(SC_24002, { recharge, rewardList: goals });
}
