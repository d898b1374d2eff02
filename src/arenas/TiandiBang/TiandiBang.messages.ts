import { bool, int, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

const player = {
  rid: int(1),
  name: text(2),
  score: int(3),
  /** The power of the team. */
  strength: int(4),
  /** A row of `shezhi_210`. */
  model: int(5),
  /** Somebody whom the server has made up, and who has no card. */
  isRobot: bool(6),
  head: int(7),
  headFrame: int(8),
};

/** One of the three best. */
export const ArenaPlayerStrut = message('ArenaPlayerStrut', player);
export type ArenaPlayerStrut = Of<typeof ArenaPlayerStrut>;

/** An opponent on offer, and what a victory over him adds to the score. */
export const ArenaEnemyStrut = message('ArenaEnemyStrut', { ...player, addScore: int(9) });
export type ArenaEnemyStrut = Of<typeof ArenaEnemyStrut>;

export const ArenaReportStrut = message('ArenaReportStrut', {
  /** Of the recorded battle; 0 for none. */
  reportId: int(1),
  /** The other player. */
  name: text(2),
  head: int(3),
  headFrame: int(4),
  level: int(5),
  /** Above 0 for a victory. */
  result: int(6),
  /** Without its sign. */
  changeScore: int(7),
  time: int(8),
});
export type ArenaReportStrut = Of<typeof ArenaReportStrut>;

/** The player's state, told by itself. */
export const SC_20200 = message('SC_20200', {
  freeTimes: int(1),
  buyTimes: int(2),
  fightTimes: int(3),
  fightTimesReceive: repeated(4, int),
  levelReceive: repeated(5, int),
  lastFightTime: int(6),
  score: int(7),
  seasonEndTime: int(8),
});

/** What the arena shows, as asked for with 20201. */
export const SC_20202 = message('SC_20202', {
  myScore: int(1),
  /** 0 without a place. */
  myRank: int(2),
  seasonEndTime: int(3),
  rankInfo: repeated(4, ArenaPlayerStrut),
  fightInfo: repeated(5, ArenaEnemyStrut),
});
export type SC_20202 = Of<typeof SC_20202>;

/** Challenges an opponent on offer. */
export const CS_20203 = message('CS_20203', { rid: int(1) });
export const SC_20204 = message('SC_20204', {});

/** Other opponents, as asked for with 20205. */
export const SC_20206 = message('SC_20206', { fightInfo: repeated(1, ArenaEnemyStrut) });

/** Buys tickets. */
export const CS_20207 = message('CS_20207', { num: int(1) });
export const SC_20208 = message('SC_20208', { buyTimes: int(1) });

/** The player's battles, as asked for with 20209. */
export const SC_20210 = message('SC_20210', { reportList: repeated(1, ArenaReportStrut) });

/** Takes what so many fights have brought, by a row of `T_106`. */
export const CS_20211 = message('CS_20211', { id: int(1) });
export const SC_20212 = message('SC_20212', { id: int(1) });

/** Takes what a tier of `T_107` brings. */
export const CS_20213 = message('CS_20213', { id: int(1) });
export const SC_20214 = message('SC_20214', { id: int(1) });

/** The three best have changed. */
export const SC_20216 = message('SC_20216', { rankInfo: repeated(1, ArenaPlayerStrut) });
