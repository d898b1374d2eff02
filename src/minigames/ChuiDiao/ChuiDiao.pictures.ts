/*
 * Maps the picture names of the fishing game to drawings, most of them derived from `WATERS`.
 * `cardOf` stacks a place, its mist and a leaping fish into the card of a water. A water beyond
 * the end of `LEAPS` gets a card without a fish, because the slice is then empty.
 */
import { type Cutting, glyph, type PictureTable, sprite, thing } from '@art/drawings';
import { WATERS } from './fishes';

/** What leaps from each water, and where. */
const LEAPS = [
  { drawing: { sprite: 'fishes/dragon', size: 226 }, at: [474, 0] },
  { drawing: { sprite: 'fishes/koi', size: 164 }, at: [524, 4] },
  { drawing: { sprite: 'fishes/lantern', size: 150 }, at: [540, 2] },
  { drawing: { sprite: 'fishes/whale', size: 172 }, at: [506, 0] },
] as const;

/** A window on the place, with mist behind the words. */
const cardOf = (water: number): Cutting => ({
  cut: [704, 256],
  parts: [
    {
      drawing: {
        cut: [684, 220],
        parts: [
          { drawing: sprite(`places/fishing-${water}`), at: [-18, -386] },
          { drawing: sprite(`pieces/water-mist${water}`), at: [0, 0] },
        ],
      },
      at: [10, 26],
    },
    ...LEAPS.slice(water - 1, water),
  ],
});

/**
 * A picture that several fishes share is taken once.
 */
const PICTURES = [...new Set(WATERS.flatMap(({ fishes }) => fishes.map(({ picture }) => picture)))];

/**
 * The names must match those in the tables: an item's icon `fish-koi` would need `item/fish-koi`
 * here, and the `pic` of water 2 is `water2`. The id of a water is also part of its sprites'
 * names, so a new water needs its own place, mist and word.
 */
export default {
  '': {
    'function-rod': glyph('fishing-pole'),
    'function-water': glyph('island'),
    'dock-goals': glyph('trophy-cup', { size: 56 }),
    'dock-book': glyph('open-book', { size: 56 }),
    'dock-waters': glyph('island', { size: 56 }),
  },
  icon: {
    ...Object.fromEntries(PICTURES.map((name) => [`item/fish-${name}`, thing(`fishes/${name}`)])),
    'item/bait': thing('fishes/bait'),
    'item/fishing-bamboo': sprite('items/bamboo'),
    ...Object.fromEntries(
      WATERS.flatMap(({ id }) => [
        [`ChuiDiao/water${id}`, cardOf(id)],
        [`ChuiDiao/title_water${id}`, sprite(`pieces/word-water${id}`)],
      ]),
    ),
    'ChuiDiao/fish': thing('fishes/unknown'),
    'ChuiDiao/water': { cut: [720, 972], parts: [{ drawing: sprite('places/fishing-1'), at: [0, -588] }] },
    'zl_bg/fishing': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/pass-title'), at: [0, 0] },
        { drawing: sprite('fishes/dragon'), at: [372, 44] },
      ],
    },
  },
  fgui: {
    ...Object.fromEntries(WATERS.map(({ id }) => [`bg/chuidiao${id}`, sprite(`places/fishing-${id}`)])),
    'bg/chuidiao_yugan': sprite('fishes/rod'),
  },
} satisfies PictureTable;
