import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut, RecordStruct } from '@/protocol/structs';

/** A guild in the trial. */
export const SectBeastSectRank = message('SectBeastSectRank', {
  sectId: int(1),
  sectName: text(2),
  zoneId: int(3),
  /** Its emblem. */
  flag: int(4),
  totalDamage: int(5),
  /** How often it has won. */
  win: int(6),
});
export type SectBeastSectRank = Of<typeof SectBeastSectRank>;

/** A player in the trial. */
export const SectBeastRank = message('SectBeastRank', {
  rank: int(1),
  totalDamage: int(2),
  playerBase: one(3, PlayerBaseStrut),
});
export type SectBeastRank = Of<typeof SectBeastRank>;

/** One of the player's battles with the beast. */
export const SectBeastReport = message('SectBeastReport', { damage: int(1), record: one(2, RecordStruct) });
export type SectBeastReport = Of<typeof SectBeastReport>;

export const SC_21002 = message('SC_21002', {
  /** The beast of this period. */
  type: int(1),
  totalDamage: int(2),
  /** −1 for who is not ranked. */
  rank: int(3),
  /** The rewards that are claimed. */
  getList: repeated(4, int),
  openTime: int(5),
  endTime: int(6),
  rankList: repeated(7, SectBeastRank),
});

export const SC_21004 = message('SC_21004', { totalDamage: int(1), rank: int(2) });

export const SC_21006 = message('SC_21006', { getList: repeated(1, int) });

export const SC_21008 = message('SC_21008', { reportList: repeated(1, SectBeastReport) });

/** Shows a battle to others. */
export const CS_21009 = message('CS_21009', { reportId: int(1), type: int(2) });

export const SC_21010 = message('SC_21010', {});

/** Asks for the players by their damage. */
export const CS_21011 = message('CS_21011', { sectId: int(1) });

export const SC_21012 = message('SC_21012', {
  rankList: repeated(1, SectBeastRank),
  rank: int(2),
  totalDamage: int(3),
});

/** Asks for the guilds by their victories. */
export const CS_21013 = message('CS_21013', { sectId: int(1) });

export const SC_21014 = message('SC_21014', { rankList: repeated(1, SectBeastSectRank) });
