/*
 * Runs a team's climb in the zone, one recorded battle at a time. begin or startClimb sets up
 * team.climb, and fightOn picks the fighter, records the battle, counts its result and sends each
 * member his report. The result is thus known before anyone has watched it: isPlayed stays false
 * until endBattle, which settles a climb that is over, while continueClimb goes on with one that
 * is not. These two flags keep a battle from being started or paid twice when several members ask.
 */
import type { Team as Side } from '@zone/battle/Team';
import type { Wounds } from '@zone/battle/wounds';
import { structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { madeUpTeam } from '@/battle/BuZhen/madeUpTeam';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, ownTeam, recordBattle, teamWith } from '@/battle/Fight/Fight.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { recordsOf, report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { gainOf, pay } from './gains.zone';
import { beginRain } from './rain.zone';
import { challengesOf, isWarOn, tellWar, WAR } from './season.zone';
import { keepOnTop } from './summit.zone';
import {
  assists,
  CLOSED,
  captainOf,
  ledTeam,
  type Member,
  memberOf,
  NO_TEAM,
  type Team,
  teamOf,
  tellChange,
  tellMembers,
} from './teams.zone';
import {
  CS_31617,
  CS_31635,
  CS_31641,
  CS_31643,
  SC_31618,
  SC_31630,
  SC_31636,
  SC_31642,
} from './XianMoZhiZhan.messages';

/** Those of a floor are fought in turn, by the members in turn. */
export interface Climb {
  /**
   * The floor being fought, starting at 1. It moves up as soon as a floor is cleared, so floor - 1
   * floors are behind the team, and it ends one above the top after a full climb.
   */
  floor: number;
  /** Guardians of the floor that have fallen. */
  beaten: number;
  /**
   * Members who have lost a battle in this climb; they do not fight again until the next one.
   */
  readonly fallen: Set<Member>;
  readonly wounds: Map<Member, Wounds>;
  /** The battle has been fought, and waits for its captain. */
  isPlayed: boolean;
  /**
   * Set when the result is counted, before the battle has been watched; settling waits for
   * endBattle.
   */
  isOver: boolean;
}

const GUARDIANS = 2;
const BATTLEFIELD = 'demon';
const STRONGER_WITH_BLESSING = 0.05;
const BEGIN = 0;

export default (zone: Zone): void => {
  zone.on(CS_31617, (player, { type }) => {
    if (type === BEGIN) begin(player);
    else goOn(player);
    // Sent for every request, also after a refusal, so the client's count follows the zone.
    player.send(SC_31618, { changeCount: challengesOf(player).left });
  });
  zone.on(CS_31635, (player, { rate }) => {
    const team = ledTeam(player);
    if (team) tellMembers(team, (member) => member.send(SC_31636, { rate }));
  });
  zone.on(CS_31641, (player, { type }) => {
    const team = ledTeam(player);
    if (team) tellMembers(team, (member) => member.send(SC_31642, { type }));
  });
  zone.on(NProtoNum.CS_31639, (player) => end(player, NProtoNum.SC_31640));
  zone.on(CS_31643, (player) => end(player, NProtoNum.SC_31644));
};

function begin(player: Player): void {
  const team = ledTeam(player);
  if (!team) return;
  if (isWarOn(player.zone)) startClimb(team);
  else player.refuse(CLOSED);
}

/** A climb whose captain has lost his line is settled first. */
export function startClimb(team: Team): void {
  // Without a sync nobody is told. endBattle settles only a climb that is over and still waiting
  // to be watched, so one already settled is not paid again.
  if (team.climb) endBattle(team);
  team.climb = {
    floor: 1,
    beaten: 0,
    isPlayed: false,
    isOver: false,
    fallen: new Set<Member>(),
    wounds: new Map<Member, Wounds>(),
  };
  fightOn(team);
}

/** Each member asks for the next battle; it begins once. */
function goOn(player: Player): void {
  const team = teamOf(player);
  if (!team) player.refuse(NO_TEAM);
  else continueClimb(team);
  // Does nothing for a member who has just been told of a new battle, since that news carries his
  // present line.
  tellAgain(player);
}

export function continueClimb(team: Team): void {
  // fightOn sets isPlayed back to false, so the second and third member asking for the same battle
  // change nothing.
  if (team.climb?.isPlayed && !team.climb.isOver) fightOn(team);
}

function fightOn(team: Team): void {
  const climb = team.climb as Climb;
  climb.isPlayed = false;
  team.idle = 0;
  // The lowest seat still standing fights, and keeps fighting from battle to battle until he
  // loses.
  const fighter = inTurn(team).find((member) => !climb.fallen.has(member));
  if (!fighter) {
    // Those who still stood have left.
    team.climb = undefined;
    return;
  }
  // Taken before countBattle, so the heads show who stood when the battle began and do not give
  // its result away.
  const heads = headsOf(team, climb);
  const blessings = blessingsOf(team);
  const battle = recordBattle(
    fighter.player.zone,
    blessed(fighter, blessings.length),
    guardian(fighter, climb),
    {
      system: WAR,
      type: allRows('zdlx_008').find(({ scene }) => scene === BATTLEFIELD)?.ID,
      wounds: woundsOf(climb, fighter),
    },
  );
  // Kept from before countBattle, which may raise climb.floor. The report names the floor that was
  // fought, while its gains already include that floor if it was cleared.
  const { floor } = climb;
  const end = countBattle(team, climb, fighter, hasWon(battle));
  for (const member of team.members) {
    const { player } = member;
    const own = reportFor(member, team, battle, { guanKa: floor, end });
    tell(member, () => {
      player.send(SC_31630, { ...heads, zhuLiIds: blessings });
      player.send(SC_690, own);
    });
    report(player, TaskKind.Battle);
  }
}

function tell(member: Member, say: () => void): void {
  member.news = { tell: say, line: member.player.connection };
  say();
}

/** The news may have been lost with his former line. */
function tellAgain(player: Player): void {
  // Repeated only if the connection has changed since the news was sent; on the same line it would
  // arrive twice.
  const member = memberOf(player);
  if (member?.news && member.news.line !== player.connection) tell(member, member.news.tell);
}

const inTurn = ({ members }: Team) => members.toSorted((a, b) => a.seat - b.seat);

/**
 * A new map is stored before it is returned, so all battles of a member in this climb share one
 * map and what is written to it carries over.
 */
function woundsOf({ wounds }: Climb, member: Member): Wounds {
  const known = wounds.get(member) ?? new Map();
  wounds.set(member, known);
  return known;
}

/** 1 if the battle clears its floor or ends the climb. */
function countBattle(team: Team, climb: Climb, fighter: Member, isWon: boolean): number {
  // A win on floor 1 with beaten at 1 makes it 2: the floor is cleared, beaten returns to 0 and
  // floor becomes 2. A defeat leaves beaten alone, so the next member meets the same guardian.
  if (isWon) climb.beaten++;
  else climb.fallen.add(fighter);
  const isCleared = climb.beaten === GUARDIANS;
  const isLost = team.members.every((member) => climb.fallen.has(member));
  if (isCleared) {
    climb.beaten = 0;
    climb.floor++;
  }
  climb.isOver = isLost || climb.floor > topFloor();
  return Number(isCleared || isLost);
}

const topFloor = () => Math.max(...allRows('xmgk_247').map(({ id }) => id));

function headsOf(team: Team, { beaten, fallen }: Climb) {
  return {
    myTeamData: inTurn(team).map((member) => ({
      head: member.player.role.icon,
      dead: Number(fallen.has(member)),
    })),
    enemyTeamData: guardsIn(captainOf(team).zone).map(({ role }, index) => ({
      head: role.icon,
      dead: Number(index < beaten),
    })),
  };
}

/** Those who stand where nobody else does. */
const guardsIn = ({ strangers }: Zone) => strangers.filter(({ zoneId }) => !zoneId).slice(0, GUARDIANS);

/** As strong as its floor is high, for whoever comes. */
function guardian({ player }: Member, { floor, beaten }: Climb): Side {
  // The level follows the fighter's average: at 100 it is 58 on floor 1 (0.5 + 0.08) and 90 on
  // floor 5. Both uses of Math.max keep an empty team from a division by zero and the level at 1
  // or more. The seed differs for each guardian, 3 and 4 on floor 1, then 6 and 7 on floor 2.
  const { warriors } = ownTeam(player);
  const level = warriors.reduce((sum, warrior) => sum + warrior.level, 0) / Math.max(1, warriors.length);
  const guard = guardsIn(player.zone)[beaten] ?? player;
  const seed = 3 * floor + beaten;
  return teamWith(guard, madeUpTeam(seed, Math.max(1, Math.round(level * (0.5 + 0.08 * floor)))));
}

function blessed({ player }: Member, blessings: number): Side {
  const side = ownTeam(player);
  // Three blessings give 1.15, so an attack of 200 becomes 230. The warriors are copied, which
  // leaves the player's own team as it was.
  const strength = 1 + STRONGER_WITH_BLESSING * blessings;
  const warriors = side.warriors.map((warrior) => ({
    ...warrior,
    attack: Math.round(warrior.attack * strength),
  }));
  return { ...side, warriors };
}

/** What any member has earned helps all of them. */
function blessingsOf({ members }: Team): number[] {
  const reached = members.flatMap(({ player }) => recordsOf(player, WAR)).filter(({ state }) => state > 0);
  // The Set counts a task once, even if several members have reached it.
  return [...new Set(reached.map(({ id }) => id))];
}

/** Each member hears of his own gain. */
function reportFor(
  member: Member,
  team: Team,
  battle: Values<SC_690>,
  details: { readonly guanKa: number; readonly end: number },
): Values<SC_690> {
  const { goods, ...points } = gainOf(member, team);
  return { ...battle, extJson: JSON.stringify({ ...details, ...points }), itemStruct: structsOf(goods) };
}

/** The captain has seen enough, or all. */
function end(player: Player, sync: NProtoNum): void {
  const team = ledTeam(player);
  if (team) endBattle(team, sync);
  tellAgain(player);
}

export function endBattle(team: Team, sync?: NProtoNum): void {
  const { climb } = team;
  // isPlayed guards the payment: a second call for the same battle ends here.
  if (!climb || climb.isPlayed) return;
  climb.isPlayed = true;
  team.idle = 0;
  if (climb.isOver) settle(team, climb);
  if (sync) for (const member of team.members) tell(member, () => member.player.send(sync));
}

function settle(team: Team, climb: Climb): void {
  const fighters = team.members.filter((member) => !assists(member));
  // All is counted before it takes somebody his last challenge.
  const gains = fighters.map((member) => [member.player, gainOf(member, team)] as const);
  for (const [player, gain] of gains) pay(player, gain);
  // Told after everybody has been paid, from counts that are final.
  for (const [player] of gains) tellWar(player);
  tellChange(team);
  // A lost climb ends at or below the top floor. Only clearing the top one takes floor past it and
  // leads to the summit list and the rain.
  if (climb.floor <= topFloor()) return;
  keepOnTop(team);
  beginRain(captainOf(team).zone);
}
