/*
 * Names the drawing that serves as background of the hub.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default { fgui: { 'bg/zhuzhenBg': sprite('places/growth') } } satisfies PictureTable;
