/*
 * Maps the activity page's background to the guild place drawing.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { fgui: { 'bg/zongzu_huoyue': sprite('places/guild') } } satisfies PictureTable;
