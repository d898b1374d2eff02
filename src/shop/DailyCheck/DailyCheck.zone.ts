/*
 * Runs the sign-in for the zone. Login days are cut into laps, progress turns them into round, day
 * and streak, and three Rewards decide from these what can be claimed. A new day, a payment and
 * each claim end in tell, which sends the whole state afresh.
 */
import { loginDays } from '@zone/core/loginDays';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, periodStates } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { rowIn } from '@/tables/rowIn';
import { CS_21401, CS_21403, SC_21400 } from './DailyCheck.messages';
import { SECOND_REWARD, SecondReward } from './SecondReward';

/** The rounds follow each other, and after the last one comes the first again. */
const roundLength = () => Math.max(...allRows('mrqd_114').map(({ ts }) => ts));
/**
 * With twenty days a round, login day 20 gives floor(19 / 20) = 0 and day 21 gives floor(20 / 20)
 * = 1. Without the minus one the last day would fall into the next lap.
 */
const lapOf = (player: Player) => Math.floor((loginDays(player).days - 1) / roundLength());

/**
 * Tied to the lap and not to the round, since rounds come back and laps do not.
 */
const lap = periodStates(lapOf);

const days = new Rewards({
  name: '每日签到',
  state: lap,
  // Earlier days of the round count as reached too, so one left unclaimed can still be had.
  reachedBy(player) {
    const { round, day } = progress(player);
    return allRows('mrqd_114').filter(({ gk, ts }) => gk === round && ts <= day);
  },
});
const streaks = new Rewards({
  name: '连续签到',
  state: lap,
  reachedBy(player) {
    const { round, streak } = progress(player);
    return allRows('mrqdjl_114').filter(({ lc, ljts }) => lc === round && ljts <= streak);
  },
});

const today = dailyState(() => ({ isPaid: false }));
/** With a payment the day brings its reward once more. */
const second = new Rewards({
  name: '每日签到',
  state: dailyState,
  // Today's row has the same id here as in days, so its claims need a state of their own.
  reachedBy(player) {
    const { round, day } = progress(player);
    const row = allRows('mrqd_114').find(({ gk, ts }) => gk === round && ts === day);
    return row && today(player).isPaid ? [row] : [];
  },
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player) => {
    today(player).isPaid = true;
    tell(player);
  });
  // What is refused is told too: the client's cells claim only once.
  zone.on(CS_21401, (player, { cfgId }) => {
    // SECOND_REWARD is no row's id, so it has to be sorted out before days is asked.
    if (cfgId !== SECOND_REWARD) days.claim(player, cfgId);
    else if (hasToday(player)) second.claimAll(player);
    tell(player);
  });
  zone.on(CS_21403, (player, { cfgId }) => {
    streaks.claim(player, cfgId);
    tell(player);
  });
};

/** Where the player stands. */
function progress(player: Player) {
  // On login day 45, with two rounds of twenty days, the lap is 2, the day 45 - 40 = 5 and the
  // round 2 % 2 + 1 = 1. The streak is capped by the day: 30 in a row count as 5 here, as a new
  // lap starts its streak rewards over.
  const { days, inARow } = loginDays(player);
  const lap = lapOf(player);
  const day = days - lap * roundLength();
  const round = (lap % Math.max(...allRows('mrqd_114').map(({ gk }) => gk))) + 1;
  return { round, day, streak: Math.min(inARow, day) };
}

/** Today's own reward goes before the second one. */
function hasToday(player: Player): boolean {
  const { round, day } = progress(player);
  return days.claimedOf(player).some((id) => {
    const { gk, ts } = rowIn(table('mrqd_114'), id);
    return gk === round && ts === day;
  });
}

/**
 * Taken is checked first, because the day stays paid after the claim.
 */
function secondOf(player: Player): SecondReward {
  if (second.claimedOf(player).length) return SecondReward.Taken;
  return today(player).isPaid ? SecondReward.Ready : SecondReward.NeedsPayment;
}

function tell(player: Player): void {
  const { round, day, streak } = progress(player);
  player.send(SC_21400, {
    round,
    day,
    rewardList: days.claimedOf(player),
    doubleReward: secondOf(player),
    continuousRound: round,
    continuousDay: streak,
    continuousList: streaks.claimedOf(player),
  });
}
