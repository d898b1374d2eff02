import { isNeighbour } from '@zone/core/neighbours';
import { keepTold } from '@zone/kit/keepTold';
import type { Player } from '@zone/Player';
import { dailyState, playerState, weeklyState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { TaskKind } from '@/player/Task/TaskKind';
import { onReport } from '@/player/Task/taskBook.zone';
import type { MessageType, Values } from '@/protocol/MessageType';
import { rowIn } from '@/tables/rowIn';
import { activityOf, activityTiers } from '../ZongZuHuoYue/ZongZuHuoYue.zone';
import { worshipBoxes, worshipsOf } from '../ZongZuJs/ZongZuJs.zone';
import {
  type BroadCastStruct,
  type MemberStruct,
  SC_30000,
  SC_30002,
  SC_30010,
  SC_30012,
  SC_30014,
  SC_30052,
  SC_30054,
  UnionPersonStruct,
  type UnionSimpleStruct,
} from './ZongZuBase.messages';
import { leads, ZongZuConst } from './ZongZuConst';

/** Rows of the table of notices. */
export enum GuildLog {
  Founded = 3001,
  Joined = 3002,
  Left = 3003,
  Removed = 3004,
  Appointed = 3005,
  HandedOver = 3006,
  Renamed = 3007,
}

const FIRST_ID = 900_001;

type Push = (member: Player, guild: Guild) => void;

const book = zoneState(() => ({
  guilds: [] as Guild[],
  founded: 0,
  pushes: [] as Push[],
  losses: [] as Push[],
}));

/** What members do for their guild, and the experience that it has of it. */
const EXPERIENCE: Partial<Record<TaskKind, number>> = {
  [TaskKind.GuildWorship]: 100,
  [TaskKind.GuildHunt]: 50,
  [TaskKind.GuildTrial]: 100,
  [TaskKind.GuildAid]: 20,
};

/** Red packets to hand out, with which everybody begins. */
const FIRST_PACKETS = [1001, 1002, 1003];

/** What the guild keeps of each player. What he has claimed counts in his next guild too. */
export const personOf = playerState(() => UnionPersonStruct.create({ packetIds: FIRST_PACKETS }));

/** The packets that he has grabbed today, and how often he has helped and worshipped. */
export const todayOf = dailyState(() => ({
  rodNum: 0,
  helpCount: 0,
  assistTime: 0,
  freeGodTime: 0,
  godTime: 0,
}));

/** The week's activity. */
export const weekOf = weeklyState(() => ({ active: 0 }));

/** 0 for the made-up players who seem to be there. */
const presence = playerState(({ id, zone }) => ({ seenAt: id % 3 ? zone.time - ((id * 7) % 40) * HOUR : 0 }));

/** The guilds that invite a player, as the first ones do with every newcomer. */
const inviting = playerState(({ zone }) => new Set(guildsOf(zone).slice(1, 3)));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    guildOf(player)?.welcome(player);
    player.send(SC_30014, { invite: guildOf(player) ? [] : invitationsOf(player).map(({ union }) => union) });
  });
  zone.onBeat((player) => {
    presence(player).seenAt = zone.time;
  });
  onReport(zone, (player, kind, times) => {
    const each = EXPERIENCE[kind];
    if (each) guildOf(player)?.grow(each * times);
  });
  zone.onDay((player) => {
    if (guildOf(player)) player.send(SC_30010, { personData: recordOf(player) });
  });
  keepTold(
    zone,
    (player) => guildOf(player)?.union,
    (player, union) => player.send(SC_30002, { union }),
  );
  keepTold(
    zone,
    (player) => guildOf(player)?.memberList,
    (player, memberList) => player.send(SC_30052, { memberList }),
  );
};

/** Tells members what they have to know of the guild, when they enter the game and when they join. */
export function onMember(zone: Zone, push: Push): void {
  book(zone).pushes.push(push);
}

/** Leaves out who is in no guild. */
export function ifMember(push: Push): (player: Player) => void {
  return (player) => {
    const guild = guildOf(player);
    if (guild) push(player, guild);
  };
}

/** Tells members what all of them have done together, whenever that changes. */
export function keepMembersTold<View>(
  zone: Zone,
  viewOf: (guild: Guild) => View,
  tell: (member: Player, view: View) => void,
): void {
  const viewFor = (player: Player) => {
    const guild = guildOf(player);
    return guild && viewOf(guild);
  };
  keepTold(zone, viewFor, tell);
}

/** Takes from whoever has left a guild, or was removed, what he held as its member. */
export function onLeave(zone: Zone, take: Push): void {
  book(zone).losses.push(take);
}

function recordOf(player: Player): UnionPersonStruct {
  return {
    ...personOf(player),
    ...todayOf(player),
    ...weekOf(player),
    rewards: worshipBoxes.claimedOf(player),
    activeReward: activityTiers.claimedOf(player),
  };
}

export function guildsOf(zone: Zone): readonly Guild[] {
  return book(zone).guilds;
}

export function guildOf({ zone, role }: Player): Guild | undefined {
  return guildsOf(zone).find(({ id }) => id === role.unionId);
}

export function invitationsOf(player: Player): Guild[] {
  return guildsOf(player.zone).filter((guild) => inviting(player).has(guild));
}

export function setInvited(player: Player, guild: Guild, isInvited: boolean): void {
  if (isInvited) inviting(player).add(guild);
  else inviting(player).delete(guild);
}

/** When he left the game; 0 while he is in it. */
export function lastSeen(player: Player): number {
  return player.connection ? 0 : presence(player).seenAt;
}

export class Guild {
  readonly id: number;
  readonly zone: Zone;
  readonly members: Player[] = [];
  readonly applicants = new Set<Player>();
  readonly logs: BroadCastStruct[] = [];
  level = 1;
  exp = 0;
  /** Admits everybody who applies. */
  isOpen = false;
  nextRecruitTime = 0;

  constructor(
    founder: Player,
    public name: string,
    readonly flag: number,
  ) {
    this.zone = founder.zone;
    const state = book(this.zone);
    this.id = FIRST_ID + state.founded++;
    state.guilds.push(this);
    this.log(GuildLog.Founded, founder.role.name, name);
    this.#take(founder, ZongZuConst.zuzhang);
  }

  get hasRoom(): boolean {
    return this.members.length < rowIn(table('zzlv_217'), this.level).num;
  }

  get union(): UnionSimpleStruct {
    const { id, name, level, flag, exp: allExp, members } = this;
    const leader = members.find((member) => personOf(member).job === ZongZuConst.zuzhang);
    const fight = members.reduce((sum, { role }) => sum + role.totalStrendth, 0);
    return { id, name, level, flag, allExp, fight, leadName: leader?.role.name ?? '' };
  }

  get memberList(): MemberStruct[] {
    return this.members.map((member) => ({
      info: member.card,
      job: personOf(member).job,
      givePoint: isNeighbour(member) ? (member.id * 37) % 900 : weekOf(member).active,
      lastLoginOut: lastSeen(member),
    }));
  }

  get applyList() {
    return [...this.applicants].map(({ card }) => card);
  }

  log(id: GuildLog, ...params: readonly (string | number)[]): void {
    this.logs.push({ id, time: this.zone.time, params: params.map(String) });
  }

  receive(applicant: Player): void {
    if (this.applicants.has(applicant)) return;
    this.applicants.add(applicant);
    for (const leader of this.#leaders) leader.send(SC_30012, { playerBase: applicant.card });
  }

  admit(player: Player): void {
    this.#take(player, ZongZuConst.memb);
    this.log(GuildLog.Joined, player.role.name);
    this.welcome(player);
  }

  turnAway(applicant: Player): void {
    if (!this.applicants.delete(applicant)) return;
    for (const leader of this.#leaders) leader.send(SC_30054, { applyList: this.applyList });
  }

  /** With its last member the guild ends. */
  release(player: Player): void {
    this.members.splice(this.members.indexOf(player), 1);
    Object.assign(player.role, { unionId: 0, unionName: '' });
    const { guilds, losses } = book(this.zone);
    if (!this.members.length) guilds.splice(guilds.indexOf(this), 1);
    for (const take of losses) take(player, this);
  }

  welcome(player: Player): void {
    const { union, memberList, applyList, logs, isOpen, nextRecruitTime } = this;
    player.send(SC_30000, {
      union,
      memberList,
      applyList,
      personData: recordOf(player),
      godTime: worshipsOf(this),
      logs,
      auto: Number(isOpen),
      active: activityOf(this),
      nextRecruitTime,
    });
    for (const push of book(this.zone).pushes) push(player, this);
  }

  /** Full levels become the next ones, which bring seats and a reward. */
  grow(by: number): void {
    const needed = () => rowIn(table('zzlv_217'), this.level).exp || Infinity;
    for (this.exp += by; this.exp >= needed(); this.level++) this.exp -= needed();
  }

  /** Tells all members who are present, but for one. */
  tell<T extends object>(message: MessageType<T>, values: Values<T>, except?: Player): void {
    for (const member of this.members) if (member !== except) member.send(message, values);
  }

  /** Who answers applications. */
  get #leaders(): Player[] {
    return this.members.filter((member) => leads(personOf(member).job));
  }

  /** Whoever belongs to a guild asks no other one, and is asked by none. */
  #take(player: Player, job: ZongZuConst): void {
    for (const guild of guildsOf(this.zone)) guild.turnAway(player);
    inviting(player).clear();
    player.send(SC_30014, {});
    this.members.push(player);
    personOf(player).job = job;
    Object.assign(player.role, { unionId: this.id, unionName: this.name });
  }
}
