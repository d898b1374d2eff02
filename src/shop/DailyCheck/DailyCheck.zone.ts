import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { CS_21401, CS_21403, SC_21400 } from './DailyCheck.messages';
import { SECOND_REWARD, SecondReward } from './SecondReward';

const newRound = (round: number) => ({
  round,
  day: 0,
  streak: 0,
  claimed: new Set<number>(),
  claimedStreaks: new Set<number>(),
});

const signIn = playerState(() => ({ ...newRound(1), latest: 0 }));
const today = dailyState(() => ({ second: SecondReward.NeedsPayment }));

export default (zone: Zone): void => {
  zone.onDay((player) => {
    countDay(player);
    tell(player);
  });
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

/** Each day counts once, when the player is first seen on it. */
function countDay(player: Player): void {
  const state = signIn(player);
  const { open08Days } = player.zone.calendar;
  if (state.latest === open08Days) return;
  const rounds = Object.values(table('mrqd_114'));
  if (!rounds.some(({ gk, ts }) => gk === state.round && ts > state.day))
    Object.assign(state, newRound(rounds.some(({ gk }) => gk > state.round) ? state.round + 1 : 1));
  state.day++;
  state.streak = state.latest === open08Days - 1 ? state.streak + 1 : 1;
  state.latest = open08Days;
}

function claimDay(player: Player, id: number): void {
  const { round, day, claimed } = signIn(player);
  const row = table('mrqd_114')[id];
  if (row?.gk !== round || row.ts > day || claimed.has(id)) return;
  claimed.add(id);
  award(player, row.reward);
}

function claimSecond(player: Player): void {
  const { round, day, claimed } = signIn(player);
  const row = Object.values(table('mrqd_114')).find(({ gk, ts }) => gk === round && ts === day);
  if (!row || !claimed.has(row.id) || today(player).second !== SecondReward.Ready) return;
  today(player).second = SecondReward.Taken;
  award(player, row.reward);
}

function claimStreak(player: Player, id: number): void {
  const { round, streak, claimedStreaks } = signIn(player);
  const row = table('mrqdjl_114')[id];
  if (row?.lc !== round || row.ljts > streak || claimedStreaks.has(id)) return;
  claimedStreaks.add(id);
  award(player, row.reward);
}

function tell(player: Player): void {
  const { round, day, streak, claimed, claimedStreaks } = signIn(player);
  player.send(SC_21400, {
    round,
    day,
    rewardList: [...claimed],
    doubleReward: today(player).second,
    continuousRound: round,
    continuousDay: streak,
    continuousList: [...claimedStreaks],
  });
}
