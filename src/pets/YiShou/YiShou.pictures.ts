import { emoji, type PictureTable } from '@art/drawings';
import { FEATHER, SOUL_FLAME } from './growth';

export default {
  icon: { [`item/${FEATHER}`]: emoji('feather'), [`item/${SOUL_FLAME}`]: emoji('comet') },
} satisfies PictureTable;
