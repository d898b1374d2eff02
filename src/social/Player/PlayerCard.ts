import type { Of } from '@/protocol/message';
import type { SC_192 } from '@/protocol/role.messages';

/** What the server tells of another player. */
export type PlayerCard = Of<typeof SC_192>;
