import { int, one, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

/** How often each kind can still be claimed. */
export const SC_30250 = message('SC_30250', { info: repeated(1, KeyLongValue) });

/** Claims once. */
export const CS_30251 = message('CS_30251', { type: int(1) });

/** The same for one kind. */
export const SC_30252 = message('SC_30252', { info: one(1, KeyLongValue) });
