import { int, one, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';
import { RecordStruct } from '@/protocol/structs';

/** How far the player has come on a line, and what is left of today's sweeps. */
export const DailyTrialStruct = message('DailyTrialStruct', {
  type: int(1),
  /** The highest difficulty cleared. */
  level: int(2),
  residueFreeNum: int(3),
  /** Sweeps that can still be paid, and those that were. */
  residueBuyNum: int(4),
  useBuyNum: int(5),
  /** The difficulties whose further reward is taken. */
  getNodeList: repeated(6, int),
});
export type DailyTrialStruct = Of<typeof DailyTrialStruct>;

export const SC_30402 = message('SC_30402', { dailyTrialData: repeated(1, DailyTrialStruct) });

/** Fights the next difficulty of a line. */
export const CS_30403 = message('CS_30403', { type: int(1) });

export const SC_30404 = message('SC_30404', { type: int(1), residueBuyNum: int(2), residueFreeNum: int(3) });

/** Sweeps a line once. */
export const CS_30405 = message('CS_30405', { type: int(1) });

export const SC_30406 = message('SC_30406', {
  type: int(1),
  residueFreeNum: int(2),
  residueBuyNum: int(3),
  useBuyNum: int(4),
  itemList: repeated(5, ItemStruct),
});

/** Takes the further reward of a difficulty. */
export const CS_30407 = message('CS_30407', { type: int(1), node: int(2) });

export const SC_30408 = message('SC_30408', { type: int(1), getNodeList: repeated(2, int) });

/** Asks for the best battles of a difficulty. */
export const CS_30409 = message('CS_30409', { type: int(1), pass: int(2) });

export const SC_30410 = message('SC_30410', { fastest: one(1, RecordStruct), lowest: one(2, RecordStruct) });

export const SC_30412 = message('SC_30412', { dailyTrialData: repeated(1, DailyTrialStruct) });
