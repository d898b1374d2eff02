/*
 * Draws the picture 'bg/kaifu_time' with the sprite 'places/kun'.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { fgui: { 'bg/kaifu_time': sprite('places/kun') } } satisfies PictureTable;
