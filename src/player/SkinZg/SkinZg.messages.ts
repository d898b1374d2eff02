import { repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

const buyList = repeated(1, KeyLongValue);

/** How often skins were bought in the event, and in the shop. */
export const SC_31702 = message('SC_31702', { buyList });
export const SC_31704 = message('SC_31704', { buyList });
