import { loginDays } from '@zone/core/loginDays';
import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { dailyState, periodStates } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { CS_21401, CS_21403, SC_21400 } from './DailyCheck.messages';
import { SECOND_REWARD, SecondReward } from './SecondReward';

/** The rounds follow each other, and after the last one comes the first again. */
const roundLength = () => Math.max(...Object.values(table('mrqd_114')).map(({ ts }) => ts));
const lapOf = (player: Player) => Math.floor((loginDays(player).days - 1) / roundLength());

const claims = periodStates(lapOf)(() => ({ days: [] as number[], streaks: [] as number[] }));
const today = dailyState(() => ({ second: SecondReward.NeedsPayment }));

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player) => {
    const state = today(player);
    if (state.second === SecondReward.NeedsPayment) state.second = SecondReward.Ready;
    tell(player);
  });
  // What is refused is told too: the client's cells claim only once.
  zone.on(CS_21401, (player, { cfgId }) => {
    if (cfgId === SECOND_REWARD) claimSecond(player);
    else claimDay(player, cfgId);
    tell(player);
  });
  zone.on(CS_21403, (player, { cfgId }) => {
    claimStreak(player, cfgId);
    tell(player);
  });
};

/** Where the player stands. */
function progress(player: Player) {
  const { days, inARow } = loginDays(player);
  const lap = lapOf(player);
  const day = days - lap * roundLength();
  const round = (lap % Math.max(...Object.values(table('mrqd_114')).map(({ gk }) => gk))) + 1;
  return { round, day, streak: Math.min(inARow, day), claimed: claims(player) };
}

function claimDay(player: Player, id: number): void {
  const { round, day, claimed } = progress(player);
  const row = table('mrqd_114')[id];
  if (row?.gk === round && row.ts <= day) claimOnce(player, claimed.days, id, row.reward);
}

function claimSecond(player: Player): void {
  const { round, day, claimed } = progress(player);
  const row = Object.values(table('mrqd_114')).find(({ gk, ts }) => gk === round && ts === day);
  if (!row || !claimed.days.includes(row.id) || today(player).second !== SecondReward.Ready) return;
  today(player).second = SecondReward.Taken;
  award(player, row.reward);
}

function claimStreak(player: Player, id: number): void {
  const { round, streak, claimed } = progress(player);
  const row = table('mrqdjl_114')[id];
  if (row?.lc === round && row.ljts <= streak) claimOnce(player, claimed.streaks, id, row.reward);
}

function tell(player: Player): void {
  const { round, day, streak, claimed } = progress(player);
  player.send(SC_21400, {
    round,
    day,
    rewardList: claimed.days,
    doubleReward: today(player).second,
    continuousRound: round,
    continuousDay: streak,
    continuousList: claimed.streaks,
  });
}
