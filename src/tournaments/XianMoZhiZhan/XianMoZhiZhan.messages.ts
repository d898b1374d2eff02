import { RankStruct } from '@/player/Rank/Rank.messages';
import { TaskStruct } from '@/player/Task/Task.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

export const GodDemonTeamMember = message('GodDemonTeamMember', {
  baseStruct: one(1, PlayerBaseStrut),
  /** 1 for the captain. */
  leader: int(2),
  /** 1 for who only assists: that takes no challenge, and brings nothing. */
  state: int(3),
  /** The seat, 1 to 3. */
  warOrder: int(4),
});
export type GodDemonTeamMember = Of<typeof GodDemonTeamMember>;

export const GodDemonTeam = message('GodDemonTeam', {
  teamId: int(1),
  teamMembers: repeated(2, GodDemonTeamMember),
  /** When it has reached the top. */
  finishTime: int(3),
});
export type GodDemonTeam = Of<typeof GodDemonTeam>;

/** The war, and what the player has of it. */
export const SC_31600 = message('SC_31600', {
  actId: int(1),
  /** 1 on the day before the war. */
  state: int(2),
  /** 1 once the gift of that day is claimed. */
  hasReward: int(3),
  /** Challenges left. */
  changeCount: int(4),
  /** Of the season. */
  point: int(5),
  myTeam: one(6, GodDemonTeam),
});
export type SC_31600 = Of<typeof SC_31600>;

export const SC_31602 = message('SC_31602', { hasReward: int(1) });

/** Asks for the open teams; 1 for others than before. */
export const CS_31603 = message('CS_31603', { fresh: int(1) });
export const SC_31604 = message('SC_31604', {
  team: repeated(1, GodDemonTeam),
  myTeam: one(2, GodDemonTeam),
});
export type SC_31604 = Of<typeof SC_31604>;

/** Forms a team. */
export const CS_31605 = message('CS_31605', {}, ['SC_31606']);

/** The player's own team; none when he has left it. */
const ownTeam = { team: one(1, GodDemonTeam) };
export const SC_31606 = message('SC_31606', ownTeam);
export type SC_31606 = Of<typeof SC_31606>;

export const CS_31607 = message('CS_31607', { oldOrder: int(1), newOrder: int(2) });
export const SC_31608 = message('SC_31608', ownTeam);

/** 1 to assist, 0 to fight. */
export const CS_31609 = message('CS_31609', { helpWar: int(1) }, ['SC_31606']);

export const CS_31613 = message('CS_31613', { warOrder: int(1) });
export const SC_31614 = message('SC_31614', ownTeam);

/** Asks for members in the chat. */
export const CS_31615 = message('CS_31615', {}, ['SC_31606']);

/** Begins a climb with 0, its next battle with 1. */
export const CS_31617 = message('CS_31617', { type: int(1) }, ['SC_690']);
export const SC_31618 = message('SC_31618', { changeCount: int(1) });

export const SC_31620 = message('SC_31620', { topTeams: repeated(1, GodDemonTeam) });

/** Grabs one packet; each tap is one. */
export const CS_31623 = message('CS_31623', {}, []);
export const SC_31624 = message('SC_31624', {
  /** Today. */
  leftNum: int(1),
  /** In jade. */
  reward: int(2),
  team: one(3, GodDemonTeam),
});
export type SC_31624 = Of<typeof SC_31624>;

export const CS_31625 = message('CS_31625', { teamId: int(1) });
export const SC_31626 = message('SC_31626', ownTeam);

export const SC_31628 = message('SC_31628', {
  myRank: one(1, RankStruct),
  rankList: repeated(2, RankStruct),
});
export type SC_31628 = Of<typeof SC_31628>;

/** Who fights for a side. */
export const SingleHeadData = message('SingleHeadData', { head: int(1), dead: int(2) });
export type SingleHeadData = Of<typeof SingleHeadData>;

/** Both sides of a battle, and the blessings that are in force. */
export const SC_31630 = message('SC_31630', {
  myTeamData: repeated(1, SingleHeadData),
  enemyTeamData: repeated(2, SingleHeadData),
  zhuLiIds: repeated(3, int),
});
export type SC_31630 = Of<typeof SC_31630>;

export const SC_31632 = message('SC_31632', { teamMember: repeated(1, GodDemonTeamMember) });
export type SC_31632 = Of<typeof SC_31632>;

/** A team of the list has changed. */
export const SC_31634 = message('SC_31634', { team: one(1, GodDemonTeam) });

/** The captain's speed. */
export const CS_31635 = message('CS_31635', { rate: int(1) });
export const SC_31636 = message('SC_31636', { rate: int(1) });

export const SC_31638 = message('SC_31638', { taskList: repeated(1, TaskStruct) });

/** 1 when the captain leaves the game for a while, 0 when he is back. */
export const CS_31641 = message('CS_31641', { type: int(1) });
export const SC_31642 = message('SC_31642', { type: int(1) });

/** A battle has been played to its end. */
export const CS_31643 = message('CS_31643', { guanKa: int(1) });
