/*
 * Supplies the pictures of the theme page by name: a scene and a title for each of three periods,
 * the feast picture and the period icons. The names have to match those that the page puts
 * together from its table rows.
 */
import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';

/**
 * The sprite is shifted left and up, so [30, 250] makes its point (30, 250) the top left corner of
 * the scene. The cut has the size of the page's fontBg.
 */
const scene = (place: string, [x, y]: readonly [number, number]): Drawing => ({
  cut: [656, 440],
  parts: [{ drawing: sprite(place), at: [-x, -y] }],
});

/**
 * The key is the period; each sprite is entered under two names below.
 */
const ICONS: Readonly<Record<number, string>> = {
  1: 'items/egg-spirit',
  2: 'items/crystal-fire',
  3: 'items/wine',
};

export default {
  icon: {
    'themePurchase/scene1': scene('places/growth', [30, 250]),
    'themePurchase/scene2': scene('places/library', [30, 320]),
    'themePurchase/scene3': scene('places/festival', [30, 300]),
    'themePurchase/title_1': sprite('themes/title-1'),
    'themePurchase/title_2': sprite('themes/title-2'),
    'themePurchase/title_3': sprite('themes/title-3'),
    'themePurchase/feast': { box: [420, 300], parts: partsOf('pixiu') },
    ...Object.fromEntries(
      Object.entries(ICONS).flatMap(([period, name]) => [
        [`mainBtn/theme_${period}`, sprite(name)],
        [`mainBtn/105300_${period}`, sprite(name)],
      ]),
    ),
  },
} satisfies PictureTable;
