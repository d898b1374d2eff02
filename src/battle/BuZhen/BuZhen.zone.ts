import { isMadeUp } from '@zone/arenas/contestants';
import { madeUpPets } from '@zone/core/madeUpPets';
import { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { artefactsOf } from '@/growth/Fabao/Fabao.zone';
import { petsOf, seatPets } from '@/pets/YiShou/YiShou.zone';
import { skinWornBy } from '@/pets/YiShouSkin/YiShouSkin.zone';
import type { Of } from '@/protocol/message';
import type { GeneralStrut, PositionStruct, TeamDataStruct } from '@/protocol/structs';
import { CS_771, CS_773, CS_775, SC_770, SC_772, SC_774, SC_776 } from './BuZhen.messages';
import { BuzhenType } from './BuzhenType';
import { madeUpName, madeUpTeam } from './madeUpTeam';
import { masterFigure } from './masters';
import { usualPower } from './usualAttributes';

/** The ids of a team's pets by their seats. */
type Team = ReadonlyMap<number, number>;

const MOST_PETS = 6;
const BAD_FORMATION = 77101;
const ARTEFACTS = [{ weaponId: 1, starLevel: 3 }];

/** Somebody made up who waits in a mode. */
export interface Foe {
  readonly name: string;
  /** Chooses the pets. */
  readonly seed: number;
  readonly level: number;
  /** Instead of a whole team. */
  readonly beast?: PositionStruct;
}

/** Who waits for a player where the fight is about the key. */
type Choice = (player: Player, key: number) => Foe | Player | undefined;

const foes = zoneState(() => new Map<BuzhenType, Choice>());

/** By game type and team. */
const saved = playerState(() => new Map<BuzhenType, ReadonlyMap<number, Team>>());

export default (zone: Zone): void => {
  setFoe(zone, BuzhenType.qiecuo, (_, id) => zone.find(id));
  // The client wants to know the pets first.
  zone.onEnter((player) => player.send(SC_774, formationOf(player, BuzhenType.MainStory)), Turn.Complete);
  zone.on(CS_771, save);
  zone.on(CS_773, (player, { sysId }) => player.send(SC_770, formationOf(player, sysId)));
  zone.on(CS_775, (player, { sysId, key }) => player.send(SC_776, enemyOf(player, sysId, key)));
};

/** Says who waits for players in a mode. */
export function setFoe(zone: Zone, sysId: BuzhenType, choose: Choice): void {
  foes(zone).set(sysId, choose);
}

/** A player's formation for a mode, with every team that the mode has. Made-up players have made-up pets. */
export function formationOf(player: Player, sysId: BuzhenType) {
  const count = table('buzhendw_215')[sysId]?.duiwuNum ?? 1;
  const teams = teamsOf(player, sysId, count);
  const team = (index: number) =>
    isMadeUp(player)
      ? { teamIndex: index, pointData: madeUpPets(player, index), npc: null }
      : teamFor(player, index, teams?.get(index));
  return {
    sysId,
    playerModelId: figureOf(player),
    magicWeaponStruct: artefactsOf(player),
    teamList: Array.from({ length: count }, (_, index) => team(index)),
  };
}

/** Whether a player has seated pets for this mode alone. */
export function hasTeamFor(player: Player, sysId: BuzhenType): boolean {
  return saved(player).has(sysId);
}

/** For a mode with one team the player's pets stand as on the main line until he changes that. */
function teamsOf(player: Player, sysId: BuzhenType, count: number): ReadonlyMap<number, Team> | undefined {
  const teams = sysId === BuzhenType.MainStory ? undefined : saved(player).get(sysId);
  return teams ?? (count === 1 ? new Map([[0, mainTeam(player)]]) : undefined);
}

/** Whom the player fights in a mode: another player, or somebody made up. */
export function enemyOf(player: Player, sysId: BuzhenType, key: number) {
  const foe = foes(player.zone).get(sysId)?.(player, key);
  if (foe instanceof Player) return defenceOf(foe, sysId);
  if (foe) {
    const teamList = [waiting(foe.name, foe.beast ? [foe.beast] : madeUpTeam(foe.seed, foe.level))];
    if (foe.beast) return { sysId, magicWeaponStruct: [], playerModelId: undefined, teamList };
    return { sysId, magicWeaponStruct: ARTEFACTS, playerModelId: masterFigure(foe.seed), teamList };
  }
  const own = [...mainTeam(player).values()].flatMap((id) => petsOf(player).get(id) ?? []);
  const level = Math.max(1, ...own.map((pet) => pet.level));
  return {
    sysId,
    magicWeaponStruct: ARTEFACTS,
    playerModelId: masterFigure(key),
    teamList: [waiting(madeUpName(key), madeUpTeam(key, level))],
  };
}

function waiting(name: string, pointData: PositionStruct[]) {
  return { teamIndex: 0, pointData, npc: { name, fight: usualPower(pointData) } };
}

/** The only team of a player, as others see it. */
export function lineUpOf(player: Player, sysId: BuzhenType) {
  return defenceOf(player, sysId).teamList[0];
}

function defenceOf(rival: Player, sysId: BuzhenType) {
  const { name, totalStrendth: fight } = rival.role;
  const formation = formationOf(rival, sysId);
  const teamList = formation.teamList.map((team) => ({ ...team, npc: { name, fight } }));
  return { ...formation, teamList };
}

/** Where the pets of the main line sit, they know themselves. */
function mainTeam(player: Player): Team {
  const seated = [...petsOf(player).values()].filter(({ formState }) => formState);
  return new Map(seated.map(({ formState, guid }) => [formState, guid]));
}

function teamFor(player: Player, teamIndex: number, team: Team = new Map()): TeamDataStruct {
  const pointData = [...team].flatMap(([position, id]) => {
    const pet = petsOf(player).get(id);
    return pet ? seatFor(player, position, pet) : [];
  });
  return { teamIndex, pointData, npc: null };
}

function seatFor(player: Player, position: number, { gid, guid, star, level }: GeneralStrut): PositionStruct {
  const feature = { star, level, ...skinWornBy(player, gid) };
  return { position, general: gid, generalOnlyKey: guid, feature };
}

/** The figure of the clothes that the player wears. */
export function figureOf({ role }: Player): number {
  return Number(table('shezhi_210')[role.modelId]?.resource[1] ?? 0);
}

function save(player: Player, { sysId, teamData }: Of<typeof CS_771>): void {
  const teams = new Map(teamData.map(({ teamIndex, pointData }) => [teamIndex, teamIn(pointData)]));
  const all = new Map([...(saved(player).get(sysId) ?? []), ...teams]);
  if (![...teams.values()].every(({ size }) => size) || !isAllowed(player, [...all.values()])) {
    player.refuse(BAD_FORMATION);
    return;
  }
  saved(player).set(sysId, all);
  const answer = [...teams].map(([index, team]) => teamFor(player, index, team));
  player.send(SC_772, { sysId, teamData: answer });
  if (sysId === BuzhenType.MainStory) seatPets(player, seatsOf(all.get(0)));
}

function teamIn(pointData: readonly PositionStruct[]): Team {
  return new Map(
    pointData.filter(({ general }) => general).map(({ position, general }) => [position, general]),
  );
}

function seatsOf(team: Team = new Map()): Map<number, number> {
  return new Map([...team].map(([seat, id]) => [id, seat]));
}

/** All are the player's pets, and no kind comes twice. */
function isAllowed(player: Player, teams: readonly Team[]): boolean {
  const kinds = teams.flatMap((team) => [...team.values()]).map((id) => petsOf(player).get(id)?.gid);
  const hasRoom = teams.every(({ size }) => size <= MOST_PETS);
  return hasRoom && !kinds.includes(undefined) && new Set(kinds).size === kinds.length;
}
