import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** The whole state of the rewards for days with a recharge. */
export const SC_10150 = message('SC_10150', {
  rechargeDays: int(1),
  round: int(2),
  /** The rewards that are claimed. */
  idList: repeated(3, int),
});
export type SC_10150 = Of<typeof SC_10150>;

export const CS_10151 = message('CS_10151', { id: int(1) });
/** Answers a claim; 1 when it is granted. */
export const SC_10152 = message('SC_10152', { result: int(1), id: int(2) });

/** One more day. */
export const SC_10154 = message('SC_10154', { rechargeDays: int(1) });
