/*
 * Tells by sprite name how a picture stretches: which edges keep their size, how much lies outside
 * its box, or both. Two helpers build the four edges, and three shared shapes serve sprites that
 * go by several names. The entries for cell0 to cell7 are spread in from a list of qualities, so a
 * new quality has to be added to that list.
 */
import type { Edges, PictureEntry } from '@/layer/pictures/pictureIndex';

/**
 * Both parts can be left out: well has no margin, and frames has no slice.
 */
type Stretching = Pick<PictureEntry, 'slice' | 'margin'>;

/**
 * Edges run left, top, right, bottom.
 */
const all = (width: number): Edges => [width, width, width, width];
/** Only grows in width. */
const sides = (width: number): Edges => [width, 0, width, 0];

/**
 * Of a button's width 96 stays as drawn, 48 at each end.
 */
const button: Stretching = { slice: [48, 46, 48, 46], margin: all(16) };
/**
 * The margin is uneven: 10 above, but 18 below.
 */
const plaque: Stretching = { slice: sides(104), margin: [44, 10, 44, 18] };
/**
 * The lower edge keeps 104, the other three 48, so what is drawn at the foot isn't stretched.
 */
const card: Stretching = { slice: [48, 48, 48, 104], margin: all(6) };

/** The sprites that stretch, alone or as a kind: the edges that keep their size, and what lies around the box. */
export const SLICES: Readonly<Record<string, Stretching>> = {
  pop: { slice: all(72), margin: all(24) },
  tips: { slice: all(56), margin: all(24) },
  row: { slice: all(30), margin: all(8) },
  name: { slice: all(30), margin: all(12) },
  well: { slice: all(32) },
  badge: { slice: all(12) },
  'badge-jade': { slice: all(12) },
  'badge-silver': { slice: all(12) },
  ...Object.fromEntries([0, 1, 2, 3, 4, 5, 6, 7].map((quality) => [`cell${quality}`, { slice: all(40) }])),
  'cell-on': { slice: all(32) },

  main: button,
  second: button,
  grey: button,
  off: button,
  track: { slice: all(32) },
  tab: { slice: all(32), margin: all(8) },

  title: plaque,
  plaque,
  plate: { slice: sides(28), margin: all(6) },
  ink: { slice: sides(60) },
  bar: { slice: sides(20) },
  fill: { slice: sides(12) },
  'fill-health': { slice: sides(12) },

  bubbles: { slice: all(40) },
  frames: { margin: all(16) },

  'pieces/fill2': { slice: sides(12) },
  'pieces/fill3': { slice: sides(12) },
  'pieces/fill4': { slice: sides(12) },
  'pieces/fill5': { slice: sides(12) },
  'pieces/fill6': { slice: sides(12) },
  'pieces/cast-zone': { slice: all(20) },

  'ui/haze-day': { slice: [0, 42, 0, 42] },

  'places/zone': { slice: all(40), margin: all(12) },

  'battle/hp': { slice: sides(14), margin: all(4) },
  'battle/hp-own': { slice: sides(5) },
  'battle/hp-foe': { slice: sides(5) },
  'battle/hp-guard': { slice: sides(5) },
  'battle/skill': { slice: sides(64), margin: all(12) },
  'battle/scale': { slice: sides(28), margin: all(6) },
  'battle/scale-own': { slice: sides(20) },
  'battle/scale-foe': { slice: sides(20) },

  'beings/card0': card,
  'beings/card1': card,
  'beings/card2': card,
  'beings/card3': card,
  'beings/card4': card,
  'beings/card5': card,
  'beings/card6': card,
  'beings/card7': card,
};
