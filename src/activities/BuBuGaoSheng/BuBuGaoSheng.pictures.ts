/*
 * Gives the ladder event's icon the ingot as its drawing.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { icon: { 'mainBtn/ladder': sprite('items/ingot') } } satisfies PictureTable;
