/*
 * Gives the friend screen's background, 'bg/friendBg', the drawing 'places/pets'.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { fgui: { 'bg/friendBg': sprite('places/pets') } } satisfies PictureTable;
