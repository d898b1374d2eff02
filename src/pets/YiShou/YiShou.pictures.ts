/*
 * Maps picture names to drawings and sprites in two groups. Some keys are built from the step
 * list, the skills and the two item ids, so those entries change along with their sources.
 */
import { glyph, type PictureTable, sprite, stack } from '@art/drawings';
import { FEATHER, SOUL_FLAME } from './growth';
import { SKILLS } from './skills';

/** The four immortal steps: a seed that blossoms. */
const STEPS = ['sprout', 'lotus', 'lotus-flower', 'sun-radiations'];

/**
 * Step keys count from 1: 'sprout' becomes YiShou/xianjie1 and 'sun-radiations' YiShou/xianjie4,
 * so reordering the steps moves each drawing to another key.
 */
export default {
  '': {
    'function-potential': glyph('embrassed-energy'),
    'pet-heat': glyph('fire', { size: 32 }),
    pearl: sprite('places/pearl'),
    ...Object.fromEntries(
      STEPS.map((icon, index) => [
        `YiShou/xianjie${index + 1}`,
        stack(sprite('disc-dark'), glyph(icon, { size: 48 })),
      ]),
    ),
  },
  icon: {
    'hero_pic/meadow': sprite('places/pets'),
    'hero_pic/void': sprite('places/void'),
    ...Object.fromEntries(SKILLS.map(({ id, picture }) => [`skill/${id}`, sprite(`skills/${picture}`)])),
    [`item/${FEATHER}`]: sprite('items/feather'),
    [`item/${SOUL_FLAME}`]: sprite('items/soulflame'),
  },
} satisfies PictureTable;
