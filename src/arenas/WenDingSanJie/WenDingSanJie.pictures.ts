/*
 * Composes the pictures of the ladder from shared sprites. The entries for the tiers are generated
 * from `WORLDS`, so its order decides which tier gets which landscape and beast, and the
 * backgrounds of the three best follow `SKIES` in the same way.
 */
import { type Cutting, glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { WORLDS } from './worlds';

type Piece = Cutting['parts'][number];

/**
 * The negative offsets used with it move the large landscape up and left, so that the wanted part
 * of it falls into the cut.
 */
const field = (name: string, at: Piece['at']): Piece => ({ drawing: sprite(`battlefields/${name}`), at });

/** What lies behind the three best; the first one's card is larger. */
const SKIES: readonly (readonly [field: string, size: Cutting['cut']])[] = [
  ['palace', [212, 394]],
  ['snow', [200, 326]],
  ['bamboo', [200, 326]],
];

/**
 * Names count differently: the first world gives `world-sky0` and `world-beast0`, but `mist1`,
 * `wendingsanjie_Top_1` and `wendingsanjie_baoming_1`. Parts are listed with the landscape first
 * and what stands before it after that.
 */
export default {
  '': Object.fromEntries([
    ['dock-tasks', glyph('scroll-quill', { size: 56 })],
    ...WORLDS.flatMap((world, index) => [
      [
        `world-sky${index}`,
        {
          cut: [684, 252],
          parts: [field(world.field, [-38, -560]), { drawing: sprite(`tiers/mist${index + 1}`), at: [0, 0] }],
        },
      ],
      [`world-beast${index}`, { box: [384, 308], parts: partsOf(world.beast) }],
    ]),
  ]),
  icon: Object.fromEntries([
    ...WORLDS.flatMap((world, index) => [
      [`wendingsanjie/wendingsanjie_Top_${index + 1}`, sprite(`tiers/world${index + 1}`)],
      [
        `wendingsanjie/wendingsanjie_baoming_${index + 1}`,
        {
          cut: [604, 300],
          parts: [
            field(world.field, [-78, -540]),
            { drawing: { box: [330, 280], parts: partsOf(world.beast) }, at: [250, 10] },
            { drawing: sprite(`tiers/world${index + 1}`), at: [20, 90] },
          ],
        },
      ],
    ]),
    ...SKIES.map(([name, cut], index) => [
      `wendingsanjie/wendingsanjie_rank_${index + 1}`,
      { cut, parts: [field(name, [-274, -420])] },
    ]),
  ]),
  fgui: {
    'bg/wendingsanjie_weibaoming': sprite('places/stars'),
    'bg/wendingsanjie_baoming': sprite('places/stars'),
  },
} satisfies PictureTable;
