/*
 * Gives the questionnaire's main button a scroll as its icon.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { icon: { 'mainBtn/questionnaire': sprite('items/scroll') } } satisfies PictureTable;
