/*
 * Fills a zone with guilds of made-up players and keeps them active. At the start settleGuilds
 * shares the players out; after that three handlers run on the beat with one player at a time, for
 * applications, visitors and invitations. They act by comparing zone.time with a due time, kept in
 * life or in the recruits of the player, so a beat that comes too early simply returns or skips.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { Guild, guildOf, guildsOf, personOf } from './Guilds.zone';
import { recruits } from './ZongZuBase.zone';
import { leads, ZongZuConst } from './ZongZuConst';

interface Neighbours {
  readonly name: string;
  readonly flag: number;
  readonly level: number;
  readonly members: number;
  readonly isOpen?: boolean;
}

/**
 * The order matters: guilds draw their members in turn from the strongest players left, so the
 * first gets the best 25 and the next the 14 after them. All four together need 53 players.
 */
const GUILDS: readonly Neighbours[] = [
  { name: '潜龙殿', flag: 2, level: 3, members: 25 },
  { name: '凌云剑宗', flag: 3, level: 3, members: 14, isOpen: true },
  { name: '净莲阁', flag: 5, level: 2, members: 9 },
  { name: '啸虎堂', flag: 4, level: 1, members: 5 },
];

const SECONDS_TO_ANSWER = 6;
const SECONDS_BETWEEN_VISITORS = 60;
/**
 * The wait before a guild's first visitor, counted from the beat that first finds it with somebody
 * who leads.
 */
const SOON = 6;
const MOST_APPLICANTS = 4;

const life = zoneState(() => ({
  /** When a guild answers an application, by applicant. */
  answers: new Map<Player, number>(),
  /** When the next stranger knocks, by guild. */
  visitors: new Map<Guild, number>(),
}));

/** Made-up players have guilds of their own, answer, and look for one. */
export default (zone: Zone): void => {
  settleGuilds(zone);
  zone.onBeat(answerApplication);
  zone.onBeat(sendVisitor);
  zone.onBeat(acceptInvitations);
};

function settleGuilds(zone: Zone): void {
  // Sorted as a copy, because splice below empties the array while the zone's own list must stay
  // whole.
  const people = [...zone.players].sort((a, b) => b.role.totalStrendth - a.role.totalStrendth);
  for (const { name, flag, level, members, isOpen = false } of GUILDS) {
    const [leader, ...others] = people.splice(0, members);
    // When the players run out, the remaining guilds are not founded; a guild that gets fewer than
    // planned still is.
    if (!leader) return;
    const guild = Object.assign(new Guild(leader, name, flag), { level, isOpen, exp: 300 * level });
    for (const player of others) guild.admit(player);
    others.slice(0, 3).forEach((player, index) => {
      // Index 0 is the strongest after the leader and becomes fu_zuzhang; indexes 1 and 2 become
      // zhanglao.
      personOf(player).job = index ? ZongZuConst.zhanglao : ZongZuConst.fu_zuzhang;
    });
    guild.logs.forEach((log, index) => {
      // Spreads the entries over the past, as they were all written just now. With 25 members
      // index 0 goes back 125 hours, index 1 goes back 120, and so on.
      log.time -= (members - index) * 5 * HOUR;
    });
  }
}

/** Guilds whose leaders are made up take everybody, but not at once. */
function answerApplication(player: Player): void {
  const { zone } = player;
  const { answers } = life(zone);
  const guild = guildsOf(zone).find(({ applicants, members }) => {
    return (
      applicants.has(player) && members.every((member) => !leads(personOf(member).job) || isNeighbour(member))
    );
  });
  // The wait starts at the beat that first sees the application: seen at 100, it is due at 106.
  // Without a matching guild the entry is deleted again below, so a later application starts a
  // fresh wait. If the guild is full at the due time, the entry goes too, and the next beat begins
  // another wait.
  const due = answers.get(player) ?? zone.time + SECONDS_TO_ANSWER;
  answers.set(player, due);
  if (guild && zone.time < due) return;
  answers.delete(player);
  if (guild?.hasRoom) guild.admit(player);
}

function sendVisitor(player: Player): void {
  const { zone } = player;
  const guild = guildOf(player);
  if (!guild || !leads(personOf(player).job)) return;
  const { visitors } = life(zone);
  const due = visitors.get(guild) ?? zone.time + SOON;
  visitors.set(guild, due);
  // Leaves the due time alone, so a guild that was full gets its visitor at the first beat after
  // it has room again.
  if (zone.time < due || guild.applicants.size >= MOST_APPLICANTS || !guild.hasRoom) return;
  // Set before the search, so a search that finds nobody also waits 60 seconds for the next. The
  // time belongs to the guild, and several leaders share it instead of bringing a visitor each.
  visitors.set(guild, zone.time + SECONDS_BETWEEN_VISITORS);
  const visitor = zone.players.find((other) => {
    return isNeighbour(other) && !guildOf(other) && !guild.applicants.has(other);
  });
  if (!visitor) return;
  if (guild.isOpen) guild.admit(visitor);
  else guild.receive(visitor);
}

function acceptInvitations(player: Player): void {
  const guild = guildOf(player);
  const { invitedAt } = recruits(player);
  for (const [invited, time] of invitedAt) {
    if (!isNeighbour(invited) || player.zone.time < time + SECONDS_TO_ANSWER) continue;
    // Removed before the outcome is known: if the guild is full or the player has joined another,
    // the invitation lapses. A Map allows deleting the current entry during the loop. Room is
    // checked per player, as the one before may have taken the last place.
    invitedAt.delete(invited);
    if (guild?.hasRoom && !guildOf(invited)) guild.admit(invited);
  }
}
