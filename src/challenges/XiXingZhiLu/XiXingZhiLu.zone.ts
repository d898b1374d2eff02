/*
 * Keeps one number per player, the last cleared wave, and derives the rest from it: which node
 * rewards and which daily reward are due, the rank value, and where the next run begins. Claims
 * are checked against that number first and then handed to `Rewards`, whose list of claimed ids
 * goes back to the client. `tell` sends the whole state, on a new day and whenever `travelTo`
 * moves a player. Recommended lineups are worked out on request and not stored.
 */
import { chooseSome, contestantsOf } from '@zone/arenas/contestants';
import { isNeighbour } from '@zone/core/neighbours';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState, playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { madeUpTeam } from '@/battle/BuZhen/madeUpTeam';
import { HOUR } from '@/core/time/duration';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { BLESSINGS } from './blessings';
import { keeperOf, LEVELS_A_STAGE } from './keepers';
import { DIFFICULTIES, FIRST_STAGE, FIRST_WAVE, STAGES, WAVES, waveAt } from './road';
import { CS_20003, CS_20009, SC_20000, SC_20004, SC_20010, SC_20012 } from './XiXingZhiLu.messages';

type Wave = Row<'xxzlbs_216'>;

const [NOT_CLEARED, TOO_EARLY] = [20_004, 20_012];
/**
 * Its length also sets how many travellers `recommend` chooses, so that each lineup finds a type
 * at its index.
 */
const REASONS = [1, 2, 3];
const DAILY = 1;
/**
 * The stages of all difficulties are numbered in one row. The 1 is taken off because `FIRST_STAGE`
 * itself counts: with first stage 1 and 30 stages in all, the last is 30.
 */
const LAST_WAVE = waveAt(FIRST_STAGE + DIFFICULTIES.length * STAGES - 1, WAVES);

/** The last wave cleared; 0 before the first. */
export const progressOf = playerState(() => ({ waveId: 0 }));
const nodes = new Rewards({
  name: '西行之路',
  state: playerState,
  reachedBy(player) {
    const { waveId } = progressOf(player);
    // Relies on wave ids growing along the road, as do `claimNodes` and `hasPassedStage`. Waves
    // without an extra reward drop out below.
    const cleared = allRows('xxzlbs_216').filter(({ id }) => id <= waveId);
    return cleared.flatMap(({ id, ex_reward: reward }) => (reward.length ? { id, reward } : []));
  },
});
/** It grows with the stage of the last cleared wave, once the first stage is passed. */
const daily = new Rewards({
  name: '西行之路每日奖励',
  state: dailyState,
  reachedBy(player) {
    const { waveId } = progressOf(player);
    const stage = hasPassedStage(player) ? table('xxzl_216')[waveCalled(waveId)?.dygk ?? 0] : undefined;
    return stage ? [{ id: DAILY, reward: stage.reward }] : [];
  },
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  rankBy(zone, rankType.loadWest, (player) => {
    // A neighbour's wave is worked out from his level, not read from his progress. A wave of 0
    // gives null instead of a rank value.
    const wave = isNeighbour(player) ? waveFor(player.role.level) : progressOf(player).waveId;
    return wave ? { value: wave } : null;
  });
  zone.on(CS_20003, claimNodes);
  zone.on(CS_20009, recommend);
  zone.on(NProtoNum.CS_20011, claimDay);
};

/** Lets a player stand behind a wave, as if he had cleared it. */
export function travelTo(player: Player, waveId: number): void {
  progressOf(player).waveId = waveId;
  tell(player);
}

export const waveCalled = (id: number): Wave | undefined => table('xxzlbs_216')[id];

/** With which the next run begins; nothing once the road is cleared. */
export function firstWaveOf(player: Player): Wave | undefined {
  // A run starts at the first wave of a stage, not where the last one broke off. If `next` leads
  // to wave 6 of a stage, the run begins at wave 1 of that stage; a `next` without a row gives
  // undefined.
  const last = waveCalled(progressOf(player).waveId);
  const next = waveCalled(last ? last.next : FIRST_WAVE);
  return next && waveCalled(waveAt(next.dygk, 1));
}

function tell(player: Player): void {
  player.send(SC_20000, {
    waveId: progressOf(player).waveId,
    waveReceiveId: nodes.claimedOf(player),
    dailyReward: daily.claimedOf(player).length,
  });
}

/** How far somebody made up has come; his level can outgrow the road. */
function waveFor(level: number): number {
  // The remainder plus 1 stays within 1 and `WAVES`: with twelve waves, level 25 gives wave 2 of
  // its stage.
  const wave = waveAt(FIRST_STAGE + Math.floor(level / LEVELS_A_STAGE), 1 + (level % WAVES));
  return Math.min(wave, LAST_WAVE);
}

function claimNodes(player: Player, { waveId: wanted }: Of<typeof CS_20003>): void {
  const { waveId } = progressOf(player);
  // Refuses only when none of the wanted waves is cleared, which includes an empty list. With wave
  // 12 cleared, [6, 18] goes on to `claimAll`, though `reachedBy` does not offer 18.
  if (wanted.every((id) => id > waveId)) player.refuse(NOT_CLEARED);
  else if (nodes.claimAll(player, wanted)) player.send(SC_20004, { waveReceiveId: nodes.claimedOf(player) });
}

const hasPassedStage = (player: Player) => progressOf(player).waveId >= waveAt(FIRST_STAGE, WAVES);

function claimDay(player: Player): void {
  if (!hasPassedStage(player)) player.refuse(TOO_EARLY);
  else if (daily.claimAll(player)) player.send(SC_20012, { dailyReward: 1 });
}

/** Whom it recommends is made up. */
function recommend(player: Player, { id: stage }: Of<typeof CS_20009>): void {
  if (!table('xxzl_216')[stage]) {
    player.refuse(Refusal.Failed);
    return;
  }
  const { level } = keeperOf(waveAt(stage, WAVES));
  const travellers = chooseSome(contestantsOf(player.zone), REASONS.length, stage);
  const lineup = travellers.map(({ role, id }, index) => ({
    type: REASONS[index],
    playerName: role.name,
    playerHead: role.icon,
    playerHeadFrame: role.frame,
    playerLevel: role.level,
    time: player.zone.time - HOUR * (1 + 7 * index),
    lineup: madeUpTeam(id, level).slice(0, table('xxzl_216')[stage]?.slxz),
    buff: [0, 1, 2, 3].map((pick) => 1 + ((id + 5 * pick) % BLESSINGS.length)),
  }));
  player.send(SC_20010, { lineup });
}
