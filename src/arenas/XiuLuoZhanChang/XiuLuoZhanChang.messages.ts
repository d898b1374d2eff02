import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** Who holds a place. Players of the own zone and guards come with the zone 0, here and in all that follows. */
export const XiuLuoEnemy = message('XiuLuoEnemy', { rank: int(1), playerData: one(2, PlayerBaseStrut) });
export type XiuLuoEnemy = Of<typeof XiuLuoEnemy>;

/** A battle, as the player looks at it: attackers stand on the left. */
export const XiuLuoReport = message('XiuLuoReport', {
  time: int(1),
  /** 1 when the player has won. */
  result: int(2),
  /** Of the recorded battle. */
  report: int(3),
  playerData: one(4, PlayerBaseStrut),
  enemyData: one(5, PlayerBaseStrut),
});
export type XiuLuoReport = Of<typeof XiuLuoReport>;

/** The player's whole state, told by itself and in answer to 31757. */
export const SC_31740 = message('SC_31740', {
  /** 0 without a place, and without one so far. */
  myRank: int(1),
  historyRank: int(2),
  /** All fights so far. */
  totalTime: int(3),
  /** Tickets bought today. */
  buyTime: int(4),
  /** 1 while battles are skipped. */
  status: int(5),
  /** The bands whose achievement is claimed. */
  ids: repeated(6, int),
  enemys: repeated(7, XiuLuoEnemy),
  rankList: repeated(8, XiuLuoEnemy),
});
export type SC_31740 = Of<typeof SC_31740>;

/** Asks for the present opponents, or with 1 for others. */
export const CS_31741 = message('CS_31741', { status: int(1) });
export const SC_31742 = message('SC_31742', { enemys: repeated(1, XiuLuoEnemy) });

/** Challenges whoever holds a place; with 1 the victory is taken for granted. */
export const CS_31743 = message('CS_31743', { rank: int(1), sweep: int(2) });
export const SC_31744 = message('SC_31744', { myRank: int(1), totalTime: int(2), historyRank: int(3) });

/** Asks for the player's attacks, or with 1 for his defences. */
export const CS_31745 = message('CS_31745', { type: int(1) });
export const SC_31746 = message('SC_31746', { type: int(1), reports: repeated(2, XiuLuoReport) });

/** Asks for a page of the ladder; the first one is 1. */
export const CS_31747 = message('CS_31747', { page: int(1) });
export const SC_31748 = message('SC_31748', {
  page: int(1),
  ranks: repeated(2, RankStruct),
  myRank: one(3, RankStruct),
});

/** Whether battles are skipped. */
export const CS_31751 = message('CS_31751', { status: int(1) });
export const SC_31752 = message('SC_31752', { status: int(1) });

/** Buys so many tickets. */
export const CS_31753 = message('CS_31753', { buyTime: int(1) });
export const SC_31754 = message('SC_31754', { totalTime: int(1), buyTime: int(2) });

/** Claims the achievement of a band. */
export const CS_31755 = message('CS_31755', { id: int(1) });
export const SC_31756 = message('SC_31756', { ids: repeated(1, int) });

/** Takes revenge on who has beaten the player. */
export const CS_31759 = message('CS_31759', { hid: int(1) });

/** Asks for the whole state. */
export const CS_31757 = message('CS_31757', {}, ['SC_31740', 'SC_31788']);
export const SC_31788 = message('SC_31788', { seasonEndTime: int(1), beginTime: int(2) });
export type SC_31788 = Of<typeof SC_31788>;
