/*
 * Ties the picture keys of the constellation screens to drawings. The keys are built from the same
 * constants and lists that the table rows use, so an id changed there carries over to its picture
 * here.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { ALL_MANSIONS, CHART, CONSTELLATIONS, materialOf, STAR_DUST } from './constellations';

/**
 * The position in CONSTELLATIONS goes into materialOf, so the order of that list decides which
 * material gets which picture.
 */
export default {
  '': {
    'constellation-tower': glyph('pagoda'),
    'constellation-reset': glyph('anticlockwise-rotation'),
  },
  icon: {
    ...Object.fromEntries(
      CONSTELLATIONS.flatMap(({ material, skills }, index) => [
        [`item/${materialOf(index)}`, sprite(`items/${material.picture}`)],
        ...skills.map(({ picture }) => [`lunarMasion/${picture}`, sprite(`skills/${picture}`)]),
      ]),
    ),
    [`item/${CHART}`]: sprite('items/starchart'),
    [`item/${STAR_DUST}`]: sprite('items/crystal-dark'),
    [`lunarMasion/${ALL_MANSIONS}`]: {
      cut: [88, 88],
      parts: [
        {
          drawing: sprite('places/stars'),
          at: [-120, -40],
          within: 'M44 0a44 44 0 1 0 0 88a44 44 0 1 0 0-88z',
        },
        { drawing: { sprite: 'items/starchart', size: 60 }, at: [14, 14] },
      ],
    },
  },
  fgui: Object.fromEntries([1, 2, 3, 4].map((tab) => [`bg/lunarMasionBg_${tab}`, sprite('places/stars')])),
} satisfies PictureTable;
