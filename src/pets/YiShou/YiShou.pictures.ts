import { type PictureTable, sprite } from '@art/drawings';
import { FEATHER, SOUL_FLAME } from './growth';
import { SKILLS } from './skills';

export default {
  icon: {
    'hero_pic/meadow': sprite('places/pets'),
    ...Object.fromEntries(SKILLS.map(({ id, picture }) => [`skill/${id}`, sprite(`skills/${picture}`)])),
    [`item/${FEATHER}`]: sprite('items/feather'),
    [`item/${SOUL_FLAME}`]: sprite('items/soulflame'),
  },
} satisfies PictureTable;
