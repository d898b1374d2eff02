import { contestantsOf } from '@zone/arenas/contestants';
import { type Place, placeOf, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { lineUpOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_31670 } from './CampBattle.messages';
import { ALL_CAMPS } from './CampBattleConst';

const TEAM = 6;
const POINTS_OF_A_WIN = 30;

/** What somebody has reached in the preliminaries. */
export interface Entrant {
  readonly camp: number;
  wins: number;
  losses: number;
  points: number;
}

export const entrants = zoneState(begin);
/** The camp that each player has last been told. */
const assigned = playerState(() => ({ camp: 0 }));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31669, (player) => {
    const strengths = strengthsOf(player);
    player.send(SC_31670, {
      campList: strengths.map(({ camp: key, points: value }) => ({ key, value })),
      campGenerals: strengths.flatMap(({ camp: key, leader }) => (leader ? { key, value: leader } : [])),
    });
  });
};

/** Who is made up takes part in every run, the strongest with the most victories. */
function begin(zone: Zone): Map<Player, Entrant> {
  const people = contestantsOf(zone).filter(({ zoneId }) => zoneId);
  const most = Math.ceil(people.length / ALL_CAMPS.length);
  return new Map(
    people.map((player, index) => {
      const wins = most - Math.floor(index / ALL_CAMPS.length);
      const camp = (index % ALL_CAMPS.length) + 1;
      return [player, { camp, wins, losses: most - wins, points: wins * POINTS_OF_A_WIN }];
    }),
  );
}

export function beginRun(zone: Zone): void {
  const all = entrants(zone);
  all.clear();
  for (const [player, entrant] of begin(zone)) all.set(player, entrant);
}

/** The best of a camp first. */
export function placesIn(zone: Zone, camp: number) {
  const all = entrants(zone);
  const members = [...all].filter(([, entrant]) => entrant.camp === camp).map(([player]) => player);
  return rank(members, (player) => 1 + (all.get(player)?.points ?? 0));
}

export function rankOf(player: Player): Place['rank'] {
  const camp = entrants(player.zone).get(player)?.camp ?? 0;
  return placeOf(placesIn(player.zone, camp), player)?.rank ?? 0;
}

/** Whether he was there when the preliminaries were fought. */
export function hasFought(player: Player): boolean {
  const { wins = 0, losses = 0 } = entrants(player.zone).get(player) ?? {};
  return wins + losses > 0;
}

/** A player's strength by camp: that of his best pets there. */
function strengthsOf(player: Player) {
  return ALL_CAMPS.map((camp) => {
    const pets = [...petsOf(player).values()]
      .filter(({ gid }) => table('yishou_209')[gid]?.zhenying === camp)
      .sort((a, b) => b.strength - a.strength)
      .slice(0, TEAM);
    return { camp, points: pets.reduce((sum, { strength }) => sum + strength, 0), leader: pets[0]?.guid };
  });
}

/** The player's camp is the one in which he is strongest now. */
export function assignCamp(player: Player): void {
  assigned(player).camp = strengthsOf(player).toSorted((a, b) => b.points - a.points)[0]?.camp ?? 1;
}

/** Where the player fights, or bets on others. */
export function campOf(player: Player): number {
  return entrants(player.zone).get(player)?.camp ?? assigned(player).camp;
}

/** A player as matches show him. */
export function teamOf(player: Player) {
  const {
    wins: winCount = 0,
    losses: lossCount = 0,
    points: jifen = 0,
  } = entrants(player.zone).get(player) ?? {};
  return {
    baseInfo: player.card,
    team: lineUpOf(player, BuzhenType.campBattle),
    winCount,
    lossCount,
    jifen,
  };
}
