/*
 * Supplies `bracket-play`, the mark on `PlayBtn`, as a glyph of size 24.
 */
import { glyph, type PictureTable } from '@art/drawings';

export default { '': { 'bracket-play': glyph('play-button', { size: 24 }) } } satisfies PictureTable;
