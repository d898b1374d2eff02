import { int, repeated, text } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** Templates of notifications that the player has accepted. */
export const CS_22501 = message('CS_22501', { type: int(1), msgIds: repeated(2, text) });
