import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** The slots of the wheel that are won. */
export const SC_22600 = message('SC_22600', { cfgIds: repeated(1, int), indexList: repeated(2, int) });

/** Where the wheel stops. */
export const SC_22604 = message('SC_22604', { index: int(1) });

/** Reports a share. */
export const CS_22601 = message('CS_22601', {}, []);

/** Claims a task. */
export const CS_22605 = message('CS_22605', { cfgId: int(1) });

/** What the platform says of the player in the club, by task. */
export const CS_22607 = message('CS_22607', { progress: repeated(1, KVLongValue) }, []);
