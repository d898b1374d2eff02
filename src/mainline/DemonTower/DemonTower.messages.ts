import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** How far the player has climbed, and what he has claimed. */
export const SC_900 = message('SC_900', {
  /** The highest floor cleared. */
  towerId: int(1),
  dailyReceive: int(2),
  nodeReceiveId: int(3),
  /** The levels of the pass whose paid track is bought. */
  buyWarOrderAdv: repeated(4, int),
  warOrderReceiveId: int(5),
  /** Those of them whose paid rewards have been claimed since. */
  warOrderAdvFirst: repeated(6, int),
  dailyReceiveId: int(7),
});

/** Fights a floor; `auto` is 1 when the tower climbs by itself. */
export const CS_901 = message('CS_901', { towerId: int(1), auto: int(2) }, ['SC_690']);

export const SC_904 = message('SC_904', { nodeReceiveId: int(1) });

export const SC_908 = message('SC_908', { warOrderAdvFirst: repeated(1, int) });
