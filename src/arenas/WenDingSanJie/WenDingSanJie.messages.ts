import { bool, int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** Somebody on the ladder. */
export const SanJieRankStrut = message('SanJieRankStrut', {
  rank: int(1),
  score: int(2),
  player: one(3, PlayerBaseStrut),
});
export type SanJieRankStrut = Of<typeof SanJieRankStrut>;

/** A battle of the past. */
export const SanJieReportStruct = message('SanJieReportStruct', {
  time: int(1),
  isWin: bool(2),
  player: one(3, SanJieRankStrut),
  bePlayer: one(4, SanJieRankStrut),
  reportId: int(5),
});
export type SanJieReportStruct = Of<typeof SanJieReportStruct>;

/** The season and the player's place in it, told by itself. */
export const SC_23000 = message('SC_23000', {
  /** By `WenDingSanjieEventStage`. */
  stage: int(1),
  /** Of the stage. */
  endTime: int(2),
  /** The tier for which the player has signed up; 0 for none. */
  signUp: int(3),
  /** The reward for that is claimed. */
  getReward: bool(4),
  ranks: repeated(5, SanJieRankStrut),
  rank: int(6),
  score: int(7),
  /** The tasks that are claimed. */
  getTaskRewards: repeated(8, int),
});
export type SC_23000 = Of<typeof SC_23000>;

/** Signs up for a tier. */
export const CS_23001 = message('CS_23001', { type: int(1) });

/** An opponent is found, as asked for with 23003. */
export const SC_23004 = message('SC_23004', { player: one(1, SanJieRankStrut) });
export type SC_23004 = Of<typeof SC_23004>;

/** Claims a task. */
export const CS_23005 = message('CS_23005', { taskId: int(1) });
export const SC_23006 = message('SC_23006', { getTaskRewards: repeated(1, int) });

/** The ladder, as asked for with 23007. */
export const SC_23008 = message('SC_23008', {
  ranks: repeated(1, SanJieRankStrut),
  rank: int(2),
  score: int(3),
});
export type SC_23008 = Of<typeof SC_23008>;

/** Begins the battle against the opponent that was found. */
export const CS_23013 = message('CS_23013', {}, ['SC_690']);

/** The player's battles, as asked for with 23009. */
export const SC_23010 = message('SC_23010', { reportList: repeated(1, SanJieReportStruct) });

/** The reward for signing up, as claimed with 23011. */
export const SC_23012 = message('SC_23012', { getReward: bool(1) });
