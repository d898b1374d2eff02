import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** What the player has paid today, in yuan, and the rewards that he has claimed for it. */
export const SC_22400 = message('SC_22400', { rechargeNum: int(1), getList: repeated(2, int) });
export type SC_22400 = Of<typeof SC_22400>;

export const CS_22401 = message('CS_22401', { cfgId: int(1) });
