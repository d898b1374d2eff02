import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue, PlayerBaseStrut } from '@/protocol/structs';

/** What everybody sees of a guild; in an invitation, of the one that invites. */
export const UnionSimpleStruct = message('UnionSimpleStruct', {
  id: int(1),
  name: text(2),
  level: int(3),
  /** Its emblem. */
  flag: int(4),
  /** Towards the next level. */
  allExp: int(5),
  /** The power of all members. */
  fight: int(6),
  leadName: text(7),
});
export type UnionSimpleStruct = Of<typeof UnionSimpleStruct>;

/** A guild to join. */
export const UnionApplyStruct = message('UnionApplyStruct', {
  union: one(1, UnionSimpleStruct),
  /** 1 once the player has applied. */
  apply: int(2),
  /** How many members it has. */
  num: int(3),
});
export type UnionApplyStruct = Of<typeof UnionApplyStruct>;

export const MemberStruct = message('MemberStruct', {
  info: one(1, PlayerBaseStrut),
  /** See `ZongZuConst`. */
  job: int(2),
  /** What he has contributed this week. */
  givePoint: int(3),
  /** When he left the game; 0 while he is in it. */
  lastLoginOut: int(4),
});
export type MemberStruct = Of<typeof MemberStruct>;

/** A player who may be invited. */
export const InviteMemberStruct = message('InviteMemberStruct', {
  info: one(1, PlayerBaseStrut),
  lastLoginOut: int(2),
  /** 1 once invited. */
  status: int(3),
});
export type InviteMemberStruct = Of<typeof InviteMemberStruct>;

/** What the guild keeps of the player himself. */
export const UnionPersonStruct = message('UnionPersonStruct', {
  job: int(1),
  /** The levels whose reward he has. */
  rewardLevels: repeated(2, int),
  /** The worship boxes that he has. */
  rewards: repeated(3, int),
  freeGodTime: int(4),
  /** Paid worships. */
  godTime: int(5),
  active: int(6),
  /** The thresholds of activity whose reward he has. */
  activeReward: repeated(7, int),
  /** Red packets grabbed today, and those that he may hand out. */
  rodNum: int(8),
  packetIds: repeated(9, int),
  helpCount: int(10),
  /** When he last asked for aid. */
  assistTime: int(11),
});
export type UnionPersonStruct = Of<typeof UnionPersonStruct>;

/** An entry of the guild's log, by its template. */
export const BroadCastStruct = message('BroadCastStruct', {
  id: int(1),
  time: int(2),
  params: repeated(3, text),
});
export type BroadCastStruct = Of<typeof BroadCastStruct>;

/** The player's guild. */
export const SC_30000 = message('SC_30000', {
  union: one(1, UnionSimpleStruct),
  memberList: repeated(2, MemberStruct),
  /** Who wants to join. */
  applyList: repeated(3, PlayerBaseStrut),
  personData: one(4, UnionPersonStruct),
  /** Today's worships of all members. */
  godTime: int(5),
  logs: repeated(6, BroadCastStruct),
  /** 1 while everybody who applies is admitted. */
  auto: int(7),
  /** The activity of all members. */
  active: int(8),
  /** From when on the next call for members may go out. */
  nextRecruitTime: int(9),
});

export const SC_30002 = message('SC_30002', { union: one(1, UnionSimpleStruct) });

export const SC_30004 = message('SC_30004', { godTime: int(1) });

/** Members who have changed. */
export const SC_30006 = message('SC_30006', { member: repeated(1, MemberStruct) });

/** A new invitation. */
export const SC_30008 = message('SC_30008', { invite: one(1, UnionSimpleStruct) });

export const SC_30010 = message('SC_30010', { personData: one(1, UnionPersonStruct) });

/** Somebody applies. */
export const SC_30012 = message('SC_30012', { playerBase: one(1, PlayerBaseStrut) });

/** All invitations that the player has. */
export const SC_30014 = message('SC_30014', { invite: repeated(1, UnionSimpleStruct) });

/** Founds a guild. */
export const CS_30021 = message('CS_30021', { name: text(1), flag: int(2) });
export const SC_30022 = message('SC_30022', { rtn: int(1) });

/** The guilds of the server. */
export const SC_30026 = message('SC_30026', { list: repeated(1, UnionApplyStruct) });

/** Applies to a guild; 0 stands for any with room. */
export const CS_30027 = message('CS_30027', { id: int(1) });
export const SC_30028 = message('SC_30028', { union: one(1, UnionApplyStruct) });

/** Admits applicants, or refuses them with 0. */
export const CS_30029 = message('CS_30029', { applyIds: repeated(1, int), agree: int(2) });
export const SC_30030 = message('SC_30030', {
  memberList: repeated(1, MemberStruct),
  applyList: repeated(2, PlayerBaseStrut),
});

export const CS_30033 = message('CS_30033', { inviteIds: repeated(1, int) });
export const SC_30034 = message('SC_30034', { inviteList: repeated(1, InviteMemberStruct) });

/** Accepts invitations, or refuses them with 0. */
export const CS_30035 = message('CS_30035', { id: repeated(1, int), type: int(2) });
export const SC_30036 = message('SC_30036', { inviteList: repeated(1, UnionSimpleStruct) });

/** Removes a member; the player's own id leaves the guild. */
export const CS_30037 = message('CS_30037', { hid: int(1) });
export const SC_30038 = message('SC_30038', { hid: int(1), memberList: repeated(2, MemberStruct) });

export const CS_30039 = message('CS_30039', { memberId: int(1), job: int(2) });
export const SC_30040 = message('SC_30040', { memberId: int(1), job: int(2) });

/** Renames the guild. */
export const CS_30041 = message('CS_30041', { name: text(1), flag: int(2) });
export const SC_30042 = message('SC_30042', { union: one(1, UnionSimpleStruct) });

/** Worships: 1 free, 2 paid. */
export const CS_30043 = message('CS_30043', { type: int(1) });
export const SC_30044 = message('SC_30044', { freeGodTime: int(1), godTime: int(2) });

/** Claims a worship box. */
export const CS_30045 = message('CS_30045', { id: int(1) });
export const SC_30046 = message('SC_30046', { id: int(1) });

/** Claims the reward of a guild level. */
export const CS_30047 = message('CS_30047', { level: int(1) });
export const SC_30048 = message('SC_30048', { level: int(1) });

export const SC_30050 = message('SC_30050', { logs: repeated(1, BroadCastStruct) });

export const SC_30052 = message('SC_30052', { memberList: repeated(1, MemberStruct) });

export const SC_30054 = message('SC_30054', { applyList: repeated(1, PlayerBaseStrut) });

export const SC_30056 = message('SC_30056', { inviteList: repeated(1, InviteMemberStruct) });

/** Whether everybody who applies is admitted. */
export const CS_30057 = message('CS_30057', { auto: int(1) });
export const SC_30058 = message('SC_30058', { auto: int(1) });

/** Calls for members in the chat. */
export const CS_30031 = message('CS_30031', {}, ['SC_30090']);
export const SC_30090 = message('SC_30090', { nextRecruitTime: int(1) });

/** The guild's activity. */
export const SC_30150 = message('SC_30150', { active: int(1) });

/** Claims an activity task. */
export const CS_30151 = message('CS_30151', { taskId: int(1) });
/** The player's own activity. */
export const SC_30152 = message('SC_30152', { active: int(1) });

/** Claims the reward of a threshold of activity. */
export const CS_30153 = message('CS_30153', { activeRewardId: int(1) });
export const SC_30154 = message('SC_30154', { activeRewardId: int(1) });

/** The members' activity, by role id, the highest first. */
export const SC_30156 = message('SC_30156', { memberActive: repeated(1, KeyLongValue) });
