/*
 * Maps the sign-in icon and its background to sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/sign': sprite('items/invitation') },
  fgui: { 'bg/signBg': sprite('places/pets') },
} satisfies PictureTable;
