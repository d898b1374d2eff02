import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const SC_21800 = message('SC_21800', {
  /** The activity, by its row. */
  actId: int(1),
  /** The gifts claimed today, and those bought. */
  getList: repeated(2, int),
  buyList: repeated(3, int),
});
export type SC_21800 = Of<typeof SC_21800>;

/** Claims a gift, or with 0 all that wait. */
export const CS_21801 = message('CS_21801', { actId: int(1), cfgId: int(2) });
