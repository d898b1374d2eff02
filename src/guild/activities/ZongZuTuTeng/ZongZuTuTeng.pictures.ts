/*
 * Maps the picture names that the totem windows ask for to drawings composed from other art. Names
 * built from a beast, a quality or a count are generated from the same lists as the tables, so a
 * new totem or jade brings its pictures along.
 */
import { type Drawing, glyph, type PictureTable, sprite, stack, thing } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { JADES, jadeId, TOP_JADE } from './jades';
import { TOP_AWAKENING, TOP_STAR, TOTEMS } from './totems';

const WHOLE = [400, 304] as const;

/**
 * Counts from 1, so a count of 2 with the name "tuteng/" gives "tuteng/1" and "tuteng/2".
 */
const numbered = (count: number, name: string, draw: (number: number) => Drawing) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${name}${index + 1}`, draw(index + 1)]));

/**
 * Stars start at 0 and a frame's quality is star + 1, hence one card more than TOP_STAR.
 */
export default {
  icon: {
    ...Object.fromEntries(
      TOTEMS.flatMap(({ beast, awakening }, index) => [
        [`hero/${beast}`, headOf(beast)],
        [`tuteng/${beast}`, { box: WHOLE, parts: partsOf(beast) }],
        [`tuteng/effect${index + 1}`, glyph(awakening.icon, { size: 48 })],
      ]),
    ),
    ...numbered(TOP_AWAKENING, 'tuteng/', (times) =>
      stack(sprite('disc-dark'), { sprite: `tiers/step${times}`, size: 52 }),
    ),
    ...numbered(TOP_STAR + 1, 'zongzu/card', (quality) => sprite(`cell${quality}`)),
    ...numbered(TOP_JADE, 'grid/pz', (quality) => sprite(`cell${quality}`)),
    ...Object.fromEntries(
      JADES.map(({ kind, picture }) => [`item/${jadeId(kind, 1)}`, thing(`pieces/${picture}`)]),
    ),
    'item/217101': sprite('items/token'),
    'item/217102': sprite('items/crystal-light'),
    'item/217103': sprite('items/soulflame'),
    'rewardTitle/8': sprite('battle/w-unlocked'),
  },
  fgui: { 'bg/zongzu_tuteng': sprite('places/totem-ground') },
} satisfies PictureTable;
