/** How long a mail is kept, in seconds. */
export const TERM = 15 * 86_400;
