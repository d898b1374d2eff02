import { int } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** The level of the resonance master. The request to raise it has no fields. */
export const SC_526 = message('SC_526', { masterLevel: int(1) });
export const SC_528 = message('SC_528', { masterLevel: int(1) });
