import { int, repeated, text } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';
import { PositionStruct } from '@/protocol/structs';

/** What a pet has left of its life. */
export const HpData = message('HpData', {
  /** The player's own id of the pet. */
  gid: int(1),
  maxHp: int(2),
  curHp: int(3),
});
export type HpData = Of<typeof HpData>;

/** A team with which another player has cleared the stage. */
export const RecommendLineup = message('RecommendLineup', {
  /** Why it is recommended, from 1 on. */
  type: int(1),
  playerName: text(2),
  playerHead: int(3),
  playerHeadFrame: int(4),
  playerLevel: int(5),
  time: int(6),
  lineup: repeated(7, PositionStruct),
  /** The buffs picked on the way. */
  buff: repeated(8, int),
});
export type RecommendLineup = Of<typeof RecommendLineup>;

/** Where the player stands. */
export const SC_20000 = message('SC_20000', {
  /** The last wave cleared; 0 before the first. */
  waveId: int(1),
  /** The waves whose node reward is claimed. */
  waveReceiveId: repeated(2, int),
  /** 1 once today's reward is claimed. */
  dailyReward: int(3),
});
export type SC_20000 = Of<typeof SC_20000>;

/** Challenges a stage. */
export const CS_20001 = message('CS_20001', { id: int(1) });
export const SC_20002 = message('SC_20002', {});

/** Claims the node rewards of waves. */
export const CS_20003 = message('CS_20003', { waveId: repeated(1, int) });
export const SC_20004 = message('SC_20004', { waveReceiveId: repeated(1, int) });

/** The buffs offered after a wave, and what it has left of the pets. */
export const SC_20006 = message('SC_20006', { buffId: repeated(1, int), hpdata: repeated(2, HpData) });

/** Picks a buff. */
export const CS_20007 = message('CS_20007', { buffId: int(1) });
export const SC_20008 = message('SC_20008', { buffId: int(1) });

/** Asks for recommended lineups of a stage. */
export const CS_20009 = message('CS_20009', { id: int(1) });
export const SC_20010 = message('SC_20010', { lineup: repeated(1, RecommendLineup) });
export type SC_20010 = Of<typeof SC_20010>;

export const SC_20012 = message('SC_20012', { dailyReward: int(1) });

/** Goes on with the next wave. */
export const CS_20013 = message('CS_20013', {}, ['SC_690']);

/** What the run has brought. */
export const SC_20014 = message('SC_20014', { reward: repeated(1, ItemStruct) });
