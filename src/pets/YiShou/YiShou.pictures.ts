import { type PictureTable, sprite } from '@art/drawings';
import { FEATHER, SOUL_FLAME } from './growth';

export default {
  icon: { [`item/${FEATHER}`]: sprite('items/feather'), [`item/${SOUL_FLAME}`]: sprite('items/soulflame') },
} satisfies PictureTable;
