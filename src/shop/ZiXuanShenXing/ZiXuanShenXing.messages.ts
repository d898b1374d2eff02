import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** The whole event. */
export const SC_22300 = message('SC_22300', {
  /** The period. */
  qs: int(1),
  /** The kind of the chosen pet; 0 for none. */
  gid: int(2),
  /** The most stars that it has reached. */
  maxStar: int(3),
  /** The rows whose free reward is claimed. */
  freeList: repeated(4, int),
  /** The products that are bought. */
  rechargeId: repeated(5, int),
});
export type SC_22300 = Of<typeof SC_22300>;

/** Claims the free reward of a row. */
export const CS_22301 = message('CS_22301', { qs: int(1), cfgId: int(2) });

/** Chooses a pet by its kind. */
export const CS_22303 = message('CS_22303', { qs: int(1), gid: int(2) });
