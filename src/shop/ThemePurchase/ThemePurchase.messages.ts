import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** The packs that are paid for, and those of them that are claimed. */
export const SC_31500 = message('SC_31500', { buyList: repeated(1, int), rewards: repeated(2, int) });

/** Claims a pack. */
export const CS_31501 = message('CS_31501', { rewardId: int(1) });
