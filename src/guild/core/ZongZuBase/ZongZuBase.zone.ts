/*
 * Answers the guild requests of players in the zone. The default export registers a handler for
 * each request; those for members go through inGuild, which looks up the guild and refuses players
 * without one. A handler then checks rank, room, name or price, lets Guild make the change, and
 * sends the result to the player or to the whole guild. Checks come before any change or charge,
 * so a refused request leaves the guild as it was. What a player was offered and whom he invited
 * is kept per player in recruits.
 */
import { claimOnce } from '@zone/kit/claimOnce';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { speak } from '@/social/Chat/Chat.zone';
import { ChatGid } from '@/social/Chat/ChatConst';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import {
  Guild,
  GuildLog,
  guildOf,
  guildsOf,
  invitationsOf,
  lastSeen,
  onLeave,
  personOf,
  setInvited,
} from './Guilds.zone';
import * as messages from './ZongZuBase.messages';
import { leads, rankOf, ZongZuConst } from './ZongZuConst';

/**
 * Counted in code points, so a character that takes two UTF-16 units still counts as one.
 */
const LONGEST_NAME = 6;
/** So many players are offered at a time. */
const BATCH = 6;

/** Rows of the table of status texts. */
enum GuildRefusal {
  Full = 30001,
  LeaderStays = 30002,
  /**
   * Serves for a rank that is too low and, in found, for a recharge total below the required one.
   */
  NotAllowed = 30003,
  NameMark = 30004,
  Gone = 30005,
}

/** Whom a player may invite, and when he has. */
export const recruits = playerState(() => ({
  offered: [] as Player[],
  offers: 0,
  invitedAt: new Map<Player, number>(),
}));

/**
 * Requests registered without inGuild also serve players who have no guild: founding, listing,
 * applying, answering invitations and asking for recruits.
 */
export default (zone: Zone): void => {
  zone.on(messages.CS_30021, found);
  zone.on(NProtoNum.CS_30025, tellGuilds);
  zone.on(messages.CS_30027, apply);
  zone.on(messages.CS_30029, inGuild(answerApplicants));
  zone.on(NProtoNum.CS_30031, inGuild(recruit));
  zone.on(messages.CS_30033, inGuild(invite));
  zone.on(messages.CS_30035, answerInvitations);
  zone.on(messages.CS_30037, inGuild(release));
  zone.on(messages.CS_30039, inGuild(appoint));
  zone.on(messages.CS_30041, inGuild(rename));
  zone.on(messages.CS_30047, inGuild(giveLevelReward));
  zone.on(
    NProtoNum.CS_30049,
    inGuild((player, { logs }) => player.send(messages.SC_30050, { logs })),
  );
  zone.on(
    NProtoNum.CS_30051,
    inGuild((player, { memberList }) => player.send(messages.SC_30052, { memberList })),
  );
  zone.on(
    NProtoNum.CS_30053,
    inGuild((player, { applyList }) => player.send(messages.SC_30054, { applyList })),
  );
  zone.on(NProtoNum.CS_30055, offerRecruits);
  zone.on(messages.CS_30057, inGuild(openGates));
  // Invitations were made for the guild he leaves, so their marks must not carry over to his next
  // one.
  onLeave(zone, (player) => recruits(player).invitedAt.clear());
};

/** What only members may ask for; others hear why nothing comes. */
export function inGuild<T>(serve: (player: Player, guild: Guild, request: T) => void) {
  // Some requests carry no body. The cast then passes undefined on as T, so a handler of such a
  // request must not read its third argument.
  return (player: Player, request?: T): void => {
    const guild = guildOf(player);
    if (guild) serve(player, guild, request as T);
    else player.refuse(Refusal.NoGuild);
  };
}

function tellGuilds(player: Player): void {
  player.send(messages.SC_30026, { list: guildsOf(player.zone).map((guild) => entryOf(guild, player)) });
}

/**
 * The entry depends on who asks: apply is 1 if this player is among the applicants. Build it after
 * any change to them.
 */
function entryOf(guild: Guild, player: Player): messages.UnionApplyStruct {
  const { union, members, applicants } = guild;
  return { union, num: members.length, apply: Number(applicants.has(player)) };
}

/** Names go into logs and notices, which join their values with "_". */
function faultOf(name: string, zone: Zone): number | null {
  // The first fault wins, and null means the name will do. Callers test for truth, so no status
  // may be 0. On a rename the guild's own present name counts as taken.
  if (!name.trim()) return Refusal.NameEmpty;
  if ([...name].length > LONGEST_NAME) return Refusal.NameTooLong;
  if (name.includes('_')) return GuildRefusal.NameMark;
  return guildsOf(zone).some((guild) => guild.name === name) ? Refusal.NameTaken : null;
}

function found(player: Player, { name, flag }: Of<typeof messages.CS_30021>): void {
  const [emblems = []] = rowIn(table('xtcs_206'), Constant.Emblems).other as readonly (readonly number[])[];
  // Ignored without a notice: a player who already has a guild, or a flag that the table doesn't
  // list.
  if (guildOf(player) || !emblems.includes(flag)) return;
  const refusal = faultOf(name, player.zone);
  if (refusal) player.refuse(refusal);
  else if (player.role.totalRecharge < numberIn(Constant.RechargeToFound))
    player.refuse(GuildRefusal.NotAllowed);
  else if (player.charge(goodsIn(Constant.PriceToFound))) {
    const guild = new Guild(player, name, flag);
    player.send(messages.SC_30022, { rtn: 1 });
    guild.welcome(player);
  }
}

/** Without a guild of his choice the player gets one that is open, if there is any. */
function apply(player: Player, { id }: Of<typeof messages.CS_30027>): void {
  if (guildOf(player)) return;
  const wanted = guildsOf(player.zone).filter((guild) => !id || guild.id === id);
  const withRoom = wanted.filter(({ hasRoom }) => hasRoom);
  // An open guild is preferred because it admits at once; otherwise the first with room receives
  // an application.
  const guild = withRoom.find(({ isOpen }) => isOpen) ?? withRoom[0];
  if (!guild) {
    // A guild that exists but has no room is full; if none matches, it is gone. The list is sent
    // again so that the client can drop stale rows.
    player.refuse(wanted.length ? GuildRefusal.Full : GuildRefusal.Gone);
    tellGuilds(player);
    return;
  }
  // Received before the answer is built, so that its entry already says apply 1. An open guild
  // admits after the answer has gone out.
  if (!guild.isOpen) guild.receive(player);
  player.send(messages.SC_30028, { union: entryOf(guild, player) });
  if (guild.isOpen) guild.admit(player);
}

function answerApplicants(player: Player, guild: Guild, request: Of<typeof messages.CS_30029>): void {
  if (!mayLead(player)) return;
  const { applyIds, agree } = request;
  // A copy, so the loop doesn't walk a set that its own calls may change. Ids of players who
  // haven't applied drop out.
  const answered = [...guild.applicants].filter(({ id }) => applyIds.includes(id));
  for (const applicant of answered) {
    if (!agree) guild.turnAway(applicant);
    else if (guild.hasRoom) guild.admit(applicant);
  }
  if (answered.some((applicant) => guild.applicants.has(applicant))) player.refuse(GuildRefusal.Full);
  player.send(messages.SC_30030, { memberList: guild.memberList, applyList: guild.applyList });
}

/**
 * Sends the refusal itself, so callers just return on false.
 */
function mayLead(player: Player): boolean {
  const may = leads(personOf(player).job);
  if (!may) player.refuse(GuildRefusal.NotAllowed);
  return may;
}

function recruit(player: Player, guild: Guild): void {
  const { zone } = player;
  // A call before the rest is over is dropped without a notice; the time is the guild's, so it
  // binds all who lead.
  if (!mayLead(player) || zone.time < guild.nextRecruitTime) return;
  guild.nextRecruitTime = zone.time + numberIn(Constant.SecondsToRecruit);
  guild.tell(messages.SC_30090, { nextRecruitTime: guild.nextRecruitTime });
  // The values are joined by "_", which is why faultOf forbids that character in names.
  const card = [guild.id, guild.flag, guild.name, guild.level].join('_');
  speak(player, ChatChannel.World, card, ChatGid.ZongZuRecruit);
}

function offerRecruits(player: Player): void {
  const free = player.zone.players.filter((other) => other !== player && !guildOf(other));
  const state = recruits(player);
  // Each request moves on by one batch and wraps around. With 8 free players the first offer is 0
  // to 5 and the second starts at 6, giving 6, 7, 0, 1, 2, 3 from the doubled list. With fewer
  // than six the slice is shortened so that nobody appears twice, and Math.max avoids a remainder
  // by zero.
  const first = (state.offers++ * BATCH) % Math.max(1, free.length);
  state.offered = [...free, ...free].slice(first, first + Math.min(BATCH, free.length));
  player.send(messages.SC_30056, { inviteList: offersTo(player) });
}

function offersTo(player: Player): messages.InviteMemberStruct[] {
  const { offered, invitedAt } = recruits(player);
  return offered.map((other) => ({
    info: other.card,
    lastLoginOut: lastSeen(other),
    status: Number(invitedAt.has(other)),
  }));
}

function invite(player: Player, guild: Guild, { inviteIds }: Of<typeof messages.CS_30033>): void {
  // The right to invite comes from the table's row for the job, apart from leads; a job without a
  // row has none.
  if (!table('zzzwqx_217')[personOf(player).job]?.yq) {
    player.refuse(GuildRefusal.NotAllowed);
    return;
  }
  for (const id of inviteIds) {
    const invited = player.zone.find(id);
    if (!invited || guildOf(invited)) continue;
    // Marked even if an invitation from this guild is already waiting: the inviter sees status 1,
    // while the invited player isn't told twice.
    recruits(player).invitedAt.set(invited, player.zone.time);
    if (invitationsOf(invited).includes(guild)) continue;
    setInvited(invited, guild, true);
    invited.send(messages.SC_30008, { invite: guild.union });
  }
  player.send(messages.SC_30034, { inviteList: offersTo(player) });
}

function answerInvitations(player: Player, { id: ids, type }: Of<typeof messages.CS_30035>): void {
  const answered = invitationsOf(player).filter(({ id }) => ids.includes(id));
  // Answered invitations are withdrawn whether he accepts or refuses. If he accepts several, the
  // first guild with room gets him and the others are used up too.
  for (const guild of answered) setInvited(player, guild, false);
  player.send(messages.SC_30036, { inviteList: invitationsOf(player).map(({ union }) => union) });
  if (!type || guildOf(player) || !ids.length) return;
  const guild = answered.find(({ hasRoom }) => hasRoom);
  if (guild) guild.admit(player);
  else player.refuse(answered.length ? GuildRefusal.Full : GuildRefusal.Gone);
}

/** Takes a member out, or the player himself. */
function release(player: Player, guild: Guild, { hid }: Of<typeof messages.CS_30037>): void {
  const leaver = guild.members.find(({ id }) => id === hid);
  if (!leaver) return;
  const isLeader = personOf(leaver).job === ZongZuConst.zuzhang;
  // A leader may go only when he is the last member; otherwise he has to hand over first.
  if (leaver === player && isLeader && guild.members.length > 1) player.refuse(GuildRefusal.LeaderStays);
  else if (leaver !== player && !isAbove(player, leaver)) player.refuse(GuildRefusal.NotAllowed);
  else {
    if (leaver === player) guild.log(GuildLog.Left, player.role.name);
    else guild.log(GuildLog.Removed, leaver.role.name, player.role.name);
    guild.release(leaver);
    // Told separately, without a member list, since he no longer belongs to the guild.
    leaver.send(messages.SC_30038, { hid });
    if (leaver !== player) player.send(messages.SC_30038, { hid, memberList: guild.memberList });
  }
}

function isAbove(player: Player, other: Player): boolean {
  const { job } = personOf(player);
  // A smaller rank number stands higher. Equal ranks are not above each other, so one deputy can't
  // remove or appoint another.
  return leads(job) && rankOf(job) < rankOf(personOf(other).job);
}

function appoint(player: Player, guild: Guild, { memberId, job }: Of<typeof messages.CS_30039>): void {
  const member = guild.members.find(({ id }) => id === memberId);
  if (!member || member === player) return;
  const isLeader = personOf(player).job === ZongZuConst.zuzhang;
  if (!isAbove(player, member) || (!isLeader && leads(job))) player.refuse(GuildRefusal.NotAllowed);
  else if (job === ZongZuConst.zuzhang) {
    guild.log(GuildLog.HandedOver, player.role.name, member.role.name);
    // The old leader steps down first, so there are never two at once, and the last announcement
    // names the new one.
    setJob(guild, player, ZongZuConst.memb);
    setJob(guild, member, job);
  } else {
    guild.log(GuildLog.Appointed, player.role.name, member.role.name, job);
    setJob(guild, member, job);
  }
}

function setJob(guild: Guild, member: Player, job: number): void {
  // Checks nothing; appoint must have settled who may do this.
  personOf(member).job = job;
  guild.tell(messages.SC_30040, { memberId: member.id, job });
  // Who has just begun to lead hasn't heard yet who applies.
  if (leads(job)) member.send(messages.SC_30054, { applyList: guild.applyList });
}

function rename(player: Player, guild: Guild, { name }: Of<typeof messages.CS_30041>): void {
  const refusal = faultOf(name, player.zone);
  if (personOf(player).job !== ZongZuConst.zuzhang) player.refuse(GuildRefusal.NotAllowed);
  else if (refusal) player.refuse(refusal);
  else if (player.charge(goodsIn(Constant.PriceOfName))) {
    guild.name = name;
    // Each member's role holds its own copy of the guild's name, which would otherwise keep the
    // old one.
    for (const { role } of guild.members) role.unionName = name;
    guild.log(GuildLog.Renamed, name);
    guild.tell(messages.SC_30042, { union: guild.union });
  }
}

function giveLevelReward(player: Player, guild: Guild, { level }: Of<typeof messages.CS_30047>): void {
  const { rewardLevels } = personOf(player);
  // Levels not yet reached are ignored before the table is asked for their row.
  if (level < 1 || level > guild.level) return;
  if (claimOnce(player, rewardLevels, level, rowIn(table('zzlv_217'), level).reward))
    player.send(messages.SC_30048, { level });
}

function openGates(player: Player, guild: Guild, { auto }: Of<typeof messages.CS_30057>): void {
  if (!mayLead(player)) return;
  // Anything but 1 closes the gates, and the guild hears the resulting state, not the number that
  // was sent.
  guild.isOpen = auto === 1;
  guild.tell(messages.SC_30058, { auto: Number(guild.isOpen) });
}
