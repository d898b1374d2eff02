/*
 * Maps the icon and background paths that the game asks for to drawings. Crystals, materials and
 * spirits come from the lists in spirits, so a new entry there gets its picture here too.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { crystalOf, ELEMENTS, MATERIALS, SPIRITS } from './spirits';

/**
 * Elements count from 1, the array from 0.
 */
const crystals = ELEMENTS.map(({ picture }, index) => [
  `item/${crystalOf(index + 1)}`,
  sprite(`items/crystal-${picture}`),
]);
/**
 * Both ends belong to the range: 2 to 6 makes five entries.
 */
const numbered = (from: number, to: number, draw: (number: number) => [string, ReturnType<typeof sprite>]) =>
  Object.fromEntries(Array.from({ length: to - from + 1 }, (_, index) => draw(from + index)));

export default {
  '': {
    'function-settings': glyph('cog'),
    ...numbered(1, 7, (quality) => [`YaoLing/qiu_${quality}`, sprite(`pieces/talent${quality}`)]),
    ...numbered(2, 6, (grade) => [`YaoLing/jindutiao_${grade}`, sprite(`pieces/fill${grade}`)]),
  },
  icon: {
    ...Object.fromEntries(crystals),
    ...Object.fromEntries(MATERIALS.map(({ id, picture }) => [`item/${id}`, sprite(`items/${picture}`)])),
    ...Object.fromEntries(SPIRITS.map(({ picture }) => [`yaoling/${picture}`, sprite(`imps/${picture}`)])),
  },
  fgui: { 'bg/yaoLingBg': sprite('places/pets') },
} satisfies PictureTable;
