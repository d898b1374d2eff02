import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** The whole state of the rewards for the amount that is recharged. */
export const SC_21600 = message('SC_21600', {
  /** In yuan. */
  totalRecharge: int(1),
  getList: repeated(2, int),
  /** 0 once the offer is over. */
  endTime: int(3),
});
export type SC_21600 = Of<typeof SC_21600>;

export const CS_21601 = message('CS_21601', { id: int(1) });
