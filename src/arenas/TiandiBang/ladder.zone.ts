import { chooseSome, isMadeUp } from '@zone/arenas/contestants';
import { isNeighbour } from '@zone/core/neighbours';
import { matchesFor } from '@zone/kit/matchesFor';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import type { Values } from '@/protocol/MessageType';
import type { ArenaEnemyStrut, ArenaReportStrut } from './TiandiBang.messages';

const FIRST_SCORE = 1_000;
const SCORE_A_LEVEL = 25;
const PODIUM = 3;
const OFFERED = 3;
/** Opponents come from so many players whose scores are the nearest. */
const NEAREST = 9;
/** One in so many made-up players has no card. */
const VEILED = 5;

export const standing = playerState((player) => ({
  ...beginningOf(player),
  fightTimes: 0,
  lastFightTime: 0,
  /** The milestones whose rewards are taken. */
  fightTimesReceive: [] as number[],
  offered: [] as Player[],
  /** How often opponents have been chosen. */
  turn: 0,
  reports: [] as Values<ArenaReportStrut>[],
}));

export default (zone: Zone): void => {
  rankBy(zone, rankType.hae, (player) => (isRanked(player) ? { value: standing(player).score } : null));
  setFoe(zone, BuzhenType.Arena, (_, rid) => zone.find(rid));
};

/** Each season begins with the same score, however much made-up players have trained since the first one. */
function beginningOf(player: Player) {
  const firstScore = FIRST_SCORE + (isMadeUp(player) ? player.role.level * SCORE_A_LEVEL : 0);
  return { firstScore, score: firstScore };
}

/** Everybody who has fought, the best first. */
export function ladderOf({ players }: Zone): Player[] {
  return players.filter(isRanked).sort((a, b) => standing(b).score - standing(a).score);
}

function isRanked(player: Player): boolean {
  return isNeighbour(player) || standing(player).fightTimes > 0;
}

export function rankOf(player: Player): number {
  return ladderOf(player.zone).indexOf(player) + 1;
}

export function podiumOf(zone: Zone) {
  return ladderOf(zone).slice(0, PODIUM).map(structOf);
}

function structOf(player: Player) {
  const { id: rid, role } = player;
  return {
    rid,
    name: role.name,
    score: standing(player).score,
    strength: role.totalStrendth,
    model: role.modelId,
    isRobot: isMadeUp(player) && rid % VEILED === 0,
    head: role.icon,
    headFrame: role.frame,
  };
}

/** Chooses new opponents, a weaker, an equal and a stronger one, without the latest. */
export function offerTo(player: Player, latest?: Player): Values<ArenaEnemyStrut>[] {
  const own = standing(player);
  const distance = (other: Player) => Math.abs(standing(other).score - own.score);
  const nearest = ladderOf(player.zone)
    .filter((other) => other !== player && other !== latest)
    .sort((a, b) => distance(a) - distance(b));
  own.offered = chooseSome(matchesFor(player, nearest, NEAREST), OFFERED, ++own.turn % OFFERED);
  return offersTo(player);
}

/** The present opponents. */
export function offersTo(player: Player): Values<ArenaEnemyStrut>[] {
  return standing(player).offered.map((other) => ({ ...structOf(other), addScore: gainOf(player, other) }));
}

/** More for a victory over somebody better. */
export function gainOf(player: Player, rival: Player): number {
  const ahead = standing(rival).score - standing(player).score;
  return Math.min(100, Math.max(2, 40 + Math.round(ahead / 12)));
}
