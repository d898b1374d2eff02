import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** The rewards that the player has claimed, and the tiers that he has bought. */
export const SC_21500 = message('SC_21500', {
  /** The activity's row. */
  actId: int(1),
  getList: repeated(2, int),
  rechargeIds: repeated(3, int),
});
export type SC_21500 = Of<typeof SC_21500>;

export const CS_21501 = message('CS_21501', { actId: int(1), cfgId: int(2) });
