/*
 * Gives the `email` picture its drawing, a scroll.
 */
import { emoji, type PictureTable } from '@art/drawings';

export default { '': { email: emoji('scroll') } } satisfies PictureTable;
