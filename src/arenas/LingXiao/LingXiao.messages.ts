import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut, RecordStruct } from '@/protocol/structs';

/** A platform. */
export const SkyBattleStruct = message('SkyBattleStruct', {
  /** Its row of `dzlx_223`. */
  cfgId: int(1),
  /** Who holds it; nobody at first. */
  playerBase: one(2, PlayerBaseStrut),
  position: int(3),
  /** How many times it has been advanced. */
  stage: int(4),
});
export type SkyBattleStruct = Of<typeof SkyBattleStruct>;

/** A challenge of the past. */
export const SkyBattleRecordStruct = message('SkyBattleRecordStruct', {
  stage: int(1),
  record: one(2, RecordStruct),
});
export type SkyBattleRecordStruct = Of<typeof SkyBattleRecordStruct>;

/** All platforms, as asked for with 30501. */
export const SC_30502 = message('SC_30502', {
  /** Until then the player may challenge nobody. */
  time: int(1),
  skyBattleList: repeated(2, SkyBattleStruct),
  /** The player's place in the score arena. */
  rank: int(3),
});

/** Fights for a platform, to advance it so many times. */
export const CS_30503 = message('CS_30503', { cfgId: int(1), upStage: int(2) });

/** One platform has changed. */
export const SC_30504 = message('SC_30504', { time: int(1), skyBattleList: one(2, SkyBattleStruct) });

/** Asks for the challenges of a platform. */
export const CS_30505 = message('CS_30505', { cfgId: int(1) });
export const SC_30506 = message('SC_30506', { logList: repeated(1, SkyBattleRecordStruct) });
