import { DAY } from '@/core/time/duration';
/** How long a mail is kept, in seconds. */
export const TERM = 15 * DAY;
