/*
 * Counts the days on which a player has paid and grants the rewards of his current round. The
 * first payment of a day raises the count, a claim is checked against the count and the round, and
 * a new day may open the next round. The day handler does that before it sends the state, so the
 * client gets the new round at once.
 */
import { claimOnce } from '@zone/kit/claimOnce';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_10151, SC_10150, SC_10152, SC_10154 } from './JitianHaoLi.messages';

/**
 * JitianHaoLiCtrl compares the result with its own copy of this number, so both must change
 * together.
 */
const GRANTED = 1;

const progress = playerState(() => ({ rechargeDays: 0, round: 1, idList: [] as number[] }));
const today = dailyState(() => ({ isPaid: false }));

export default (zone: Zone): void => {
  zone.onDay((player) => {
    beginNextRound(player);
    player.send(SC_10150, progress(player));
  });
  zone.onPayment((player) => {
    if (today(player).isPaid) return;
    today(player).isPaid = true;
    // The increment comes first, so the message carries the new total and not the step.
    player.send(SC_10154, { rechargeDays: ++progress(player).rechargeDays });
  });
  zone.on(CS_10151, claim);
};

const rowsOf = (round: number) => allRows('jthl_235').filter(({ lc }) => lc === round);

/** On the day after everything has been claimed; the last round comes again and again. */
function beginNextRound(player: Player): void {
  const { round, idList } = progress(player);
  // A payment already counted today holds the reset back, which would otherwise wipe that day from
  // the new count.
  if (today(player).isPaid || idList.length < rowsOf(round).length) return;
  // With rounds 1 and 2 in the table, 1 leads to 2, while 2 finds no rows for 3 and stays 2.
  const next = rowsOf(round + 1).length ? round + 1 : round;
  Object.assign(progress(player), { rechargeDays: 0, round: next, idList: [] });
}

function claim(player: Player, { id }: Of<typeof CS_10151>): void {
  const { rechargeDays, round, idList } = progress(player);
  const row = table('jthl_235')[id];
  // An id without a row fails the comparison with the round, so lcts is not read from nothing.
  const isReached = row?.lc === round && rechargeDays >= row.lcts;
  const isGranted = isReached && claimOnce(player, idList, id, row.reward);
  player.send(SC_10152, { result: isGranted ? GRANTED : 0, id });
}
