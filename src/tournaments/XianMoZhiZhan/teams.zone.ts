import { chooseSome, contestantsOf, crossCard, isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { speak } from '@/social/Chat/Chat.zone';
import type { Climb } from './climb.zone';
import { challengesOf } from './season.zone';
import {
  CS_31603,
  CS_31605,
  CS_31607,
  CS_31609,
  CS_31613,
  CS_31615,
  CS_31625,
  SC_31604,
  SC_31606,
  SC_31608,
  SC_31614,
  SC_31626,
  SC_31632,
  SC_31634,
} from './XianMoZhiZhan.messages';

export interface Member {
  readonly player: Player;
  seat: number;
  /** Has chosen to assist. */
  helps: boolean;
  /** What he has heard last of the climb, and over which line. */
  news?: { readonly tell: () => void; readonly line: Player['connection'] };
}

export interface Team {
  readonly id: number;
  /** The captain first. */
  members: Member[];
  climb?: Climb;
  /** Others have heard that it has free seats. */
  isSought: boolean;
  /** For how many beats nothing has happened: see `partners.zone.ts`. */
  idle: number;
}

const SEATS = [1, 2, 3];
const CALL_FOR_MEMBERS = 2021;
const OTHERS = 1;
/** So many teams of others there are, and so many are shown at once. */
const [TEAMS, SHOWN] = [12, 6];
/** Rows of the table of status texts. */
export const [CLOSED, FOR_CAPTAINS, NO_TEAM, FULL, NO_CHALLENGES, IN_TEAM] = [
  31_601, 31_602, 31_603, 31_604, 31_605, 31_608,
];

const hall = zoneState((zone) => ({ teams: madeUpTeams(zone), next: TEAMS + 1 }));
const looks = playerState(() => ({ turn: 0 }));

export default (zone: Zone): void => {
  zone.on(CS_31603, (player, { fresh }) => {
    if (fresh === OTHERS) looks(player).turn++;
    player.send(SC_31604, { team: teamsFor(player).map(structOf), myTeam: ownStruct(player) });
  });
  zone.on(CS_31605, found);
  zone.on(CS_31625, join);
  zone.on(CS_31607, swap);
  zone.on(CS_31609, assist);
  zone.on(NProtoNum.CS_31611, (player) => {
    leave(player);
    player.send(NProtoNum.SC_31612);
  });
  zone.on(CS_31613, remove);
  zone.on(CS_31615, callForMembers);
};

/** Made-up players stand in teams of one to three. */
function madeUpTeams(zone: Zone): Team[] {
  const people = contestantsOf(zone);
  return Array.from({ length: TEAMS }, (_, index) => {
    const players = people.slice(3 * index, 3 * index + 1 + (index % SEATS.length));
    const members = players.map((player, place) => ({ player, seat: place + 1, helps: false }));
    return { id: index + 1, members, isSought: false, idle: 0 };
  });
}

export const teamOf = (player: Player): Team | undefined =>
  hall(player.zone).teams.find((team) => team.members.some((member) => member.player === player));
export const memberOf = (player: Player): Member | undefined =>
  teamOf(player)?.members.find((member) => member.player === player);
export const captainOf = ({ members }: Team): Player => (members[0] as Member).player;
export const teamsIn = (zone: Zone): readonly Team[] => hall(zone).teams;

/** Whoever has no challenges left for today does so, too. */
export const assists = ({ helps, player }: Member): boolean => helps || !challengesOf(player).left;

/** Some teams of others, other ones each turn. */
function teamsFor(player: Player): Team[] {
  const others = hall(player.zone).teams.filter((team) => team !== teamOf(player));
  const captains = chooseSome(others.map(captainOf), SHOWN, looks(player).turn);
  return captains.flatMap((captain) => teamOf(captain) ?? []);
}

export function structOf({ id: teamId, members }: Team) {
  return { teamId, teamMembers: membersOf(members), finishTime: 0 };
}

function membersOf(members: readonly Member[]) {
  return members.map((member, index) => ({
    baseStruct: crossCard(member.player),
    leader: Number(index === 0),
    state: Number(assists(member)),
    warOrder: member.seat,
  }));
}

/** Who has no team hears of none. */
export function ownStruct(player: Player) {
  const team = teamOf(player);
  return team && structOf(team);
}

/** Tells everybody who plays in a team. */
export function tellMembers(team: Team, tell: (player: Player) => void, except?: Player): void {
  for (const { player } of team.members) if (player !== except) tell(player);
}

export function tellChange(team: Team, except?: Player): void {
  const teamMember = membersOf(team.members);
  tellMembers(team, (player) => player.send(SC_31632, { teamMember }), except);
  captainOf(team).zone.tellAll(SC_31634, { team: structOf(team) });
}

function found(player: Player): void {
  const { teams } = hall(player.zone);
  if (!teamOf(player)) {
    const id = hall(player.zone).next++;
    const members = [{ player, seat: 1, helps: false }];
    teams.push({ id, members, isSought: false, idle: 0 });
  }
  player.send(SC_31606, { team: ownStruct(player) });
}

function join(player: Player, { teamId }: Of<typeof CS_31625>): void {
  const team = hall(player.zone).teams.find(({ id }) => id === teamId);
  if (teamOf(player)) player.refuse(IN_TEAM);
  else if (!team) player.refuse(NO_TEAM);
  else if (!seat(team, player)) player.refuse(FULL);
  else {
    player.send(SC_31626, { team: structOf(team) });
    tellChange(team, player);
  }
}

/** On the first free seat, if there is one. */
function seat(team: Team, player: Player): boolean {
  const free = SEATS.find((place) => team.members.every((member) => member.seat !== place));
  if (free) team.members.push({ player, seat: free, helps: false });
  team.idle = 0;
  return free !== undefined;
}

/** Somebody made up who has no team joins this one. */
export function addPartner(team: Team): void {
  const partner = contestantsOf(captainOf(team).zone).find((player) => isMadeUp(player) && !teamOf(player));
  if (partner && seat(team, partner)) tellChange(team);
}

/** The next one is captain; those who are made up don't climb alone, and a team without members is no more. */
export function leave(player: Player): void {
  const team = teamOf(player);
  if (!team) return;
  const { teams } = hall(player.zone);
  team.members = team.members.filter((member) => member.player !== player);
  team.idle = 0;
  if (team.members.every((member) => isMadeUp(member.player))) team.climb = undefined;
  if (team.members.length) tellChange(team);
  else teams.splice(teams.indexOf(team), 1);
}

/** The team that a captain leads; others are told that they don't. */
export function ledTeam(player: Player): Team | undefined {
  const team = teamOf(player);
  if (team && captainOf(team) === player) return team;
  player.refuse(team ? FOR_CAPTAINS : NO_TEAM);
  return undefined;
}

function swap(player: Player, { oldOrder, newOrder }: Of<typeof CS_31607>): void {
  const team = ledTeam(player);
  if (!team || ![oldOrder, newOrder].every((place) => SEATS.includes(place))) return;
  for (const member of team.members) {
    if (member.seat === oldOrder) member.seat = newOrder;
    else if (member.seat === newOrder) member.seat = oldOrder;
  }
  tellMembers(team, (other) => other.send(SC_31608, { team: structOf(team) }));
}

function assist(player: Player, { helpWar }: Of<typeof CS_31609>): void {
  const [team, member] = [teamOf(player), memberOf(player)];
  if (!team || !member) {
    player.refuse(NO_TEAM);
    return;
  }
  if (!helpWar && !challengesOf(player).left) player.refuse(NO_CHALLENGES);
  else member.helps = helpWar > 0;
  player.send(SC_31606, { team: structOf(team) });
  tellChange(team, player);
}

function remove(player: Player, { warOrder }: Of<typeof CS_31613>): void {
  const team = ledTeam(player);
  const removed = team?.members.find((member) => member.seat === warOrder)?.player;
  if (!team || !removed || removed === player) return;
  leave(removed);
  removed.send(SC_31614, {});
  tellMembers(team, (other) => other.send(SC_31614, { team: structOf(team) }));
}

function callForMembers(player: Player): void {
  const team = teamOf(player);
  if (!team) {
    player.refuse(NO_TEAM);
    return;
  }
  team.isSought = true;
  speak(player, ChatChannel.World, String(team.id), CALL_FOR_MEMBERS);
  player.send(SC_31606, { team: structOf(team) });
}

/** The war is over, and everybody free. */
export function disband(zone: Zone): void {
  for (const player of zone.players) if (teamOf(player)) player.send(NProtoNum.SC_31612);
  hall(zone).teams = madeUpTeams(zone);
}
