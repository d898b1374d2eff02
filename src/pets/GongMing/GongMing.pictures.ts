/*
 * Gives the resonance screen its background, 'bg/gongmingmBg', from the sprite 'places/stars'.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { fgui: { 'bg/gongmingmBg': sprite('places/stars') } } satisfies PictureTable;
