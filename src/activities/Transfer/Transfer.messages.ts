import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

const claim = { id: int(1) };

/** On how many days the player has come since, and the rows that he has claimed. */
export const SC_24000 = message('SC_24000', { day: int(1), rewardList: repeated(2, int) });
export const CS_24021 = message('CS_24021', claim, ['SC_24000', 'SC_24002']);

/** What he has recharged since, in yuan. */
export const SC_24002 = message('SC_24002', { recharge: int(1), rewardList: repeated(2, int) });
export const CS_24023 = message('CS_24023', claim, ['SC_24000', 'SC_24002']);
