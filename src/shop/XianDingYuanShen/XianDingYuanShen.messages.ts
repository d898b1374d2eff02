import { int } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** Claims a finished task. */
export const CS_31531 = message('CS_31531', { actId: int(1), taskId: int(2) }, ['SC_30200']);
