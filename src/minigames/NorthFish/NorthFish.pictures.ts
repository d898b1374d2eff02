/*
 * Gives the event's pictures their keys, under `icon` or `fgui`, and says what to draw for them.
 * Creature keys come from CREATURES and period keys from PERIODS, so a new entry in either brings
 * its keys along but needs the sprites that they name. The table rows name the same pictures
 * without their folder, such as `rising_` with the figure or `kunGateBg`, so a key changed here
 * has to change there too. Beasts are drawn from their parts: whole, without their clouds, or
 * shifted and cut to the face.
 */
import { type Cutting, type PictureTable, sprite, thing } from '@art/drawings';
import { headOf as portraitOf } from '@/ui/figures/beasts/headOf';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { type Beast, kindOf } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CREATURES } from './creatures';
import { FEED, FINE_FEED, PEACH, SCALE, TOKEN } from './items';
import { PERIODS } from './periods';

/** Where a beast has to stand for its face to fill a portrait. */
const FACES: Readonly<Record<string, { readonly scale: number; readonly at: readonly [number, number] }>> = {
  kun: { scale: 0.5, at: [-58, 302] },
  dapeng: { scale: 0.62, at: [16, 313] },
};

/**
 * A kind without an entry in FACES keeps scale 1 and no shift, so its parts stay where partsOf has
 * put them.
 */
function headOf(beast: Beast): Cutting {
  const { scale = 1, at: [left, top] = [0, 0] } = FACES[kindOf(beast)] ?? {};
  // The same shift goes to each part, which keeps their places to one another: for kun, a part at
  // [100, -250] moves to [42, 52].
  const parts = partsOf(beast).map(({ drawing, at: [x, y] }) => ({
    drawing,
    at: [left + x, top + y] as const,
  }));
  return { cut: [78, 78], parts, scale };
}

/** Without the clouds that it stands on elsewhere. */
const swimming = (beast: Beast) => partsOf(beast).filter(({ drawing }) => !drawing.sprite.endsWith('/extra'));

/**
 * Creatures are numbered from 1, so the one at index 0 takes its name from `pieces/word-kun1` and
 * in period 2 has the key `northFish/duihuan_2_1`. When a key occurs twice within a bundle, the
 * later entry replaces the earlier one without a word.
 */
export default {
  icon: {
    ...Object.fromEntries(
      CREATURES.flatMap(({ figure, beast }, index) => [
        [`northFish/${figure}`, sprite(`pieces/word-kun${index + 1}`)],
        [`northFish/head_${figure}`, headOf(beast)],
        [`northFish/rising_${figure}`, { box: [420, 300], parts: partsOf(beast) }],
        ...PERIODS.map((period) => [
          `northFish/duihuan_${period}_${index + 1}`,
          { box: [112, 72], parts: swimming(beast) },
        ]),
      ]),
    ),
    ...Object.fromEntries(
      PERIODS.map((period) => [`northFish/kunzhishilian_${period}`, sprite('pieces/word-trial')]),
    ),
    'head/kun': portraitOf('kun'),
    'head/dapeng': portraitOf('dapeng'),
    'northFish/1.1': sprite('pieces/word-crit11'),
    'northFish/1.2': sprite('pieces/word-crit12'),
    'northFish/1.5': sprite('pieces/word-crit15'),
    'northFish/fisherman': sprite('people/fisherman'),
    'northFish/elder': sprite('people/elder'),
    'northFish/duihuanTop': sprite('pieces/word-treasures'),
    'activityIcon/kun-feeding': thing('fishes/whale'),
    'activityIcon/kun-race': sprite('items/medal'),
    'activityIcon/kun-blessing': sprite('items/incense'),
    'activityIcon/kun-trial': sprite('items/sword-2'),
    'activityIcon/kun-exchange': sprite('items/pouch'),
    'activityIcon/kun-week-card': sprite('items/ticket'),
    [`wayIcon/${UIConstEnum.north_fish}`]: thing('fishes/whale'),
    [`item/${FEED}`]: thing('fishes/minnow'),
    [`item/${FINE_FEED}`]: thing('fishes/koi'),
    [`item/${SCALE}`]: sprite('items/scale'),
    [`item/${TOKEN}`]: sprite('items/token'),
    [`item/${PEACH}`]: sprite('items/peach'),
  },
  fgui: {
    'bg/kunGateBg': sprite('places/kun-gate'),
    'bg/kunNorthBg': sprite('places/north'),
    'bg/kunSeaBg': sprite('places/kun-sea'),
    'bg/kunTrackBg': sprite('places/kun-track'),
    ...Object.fromEntries(
      PERIODS.map((period) => [`bg/${UIConstEnum.NorthFish_shouchong}_${period}`, sprite('places/kun-sea')]),
    ),
  },
} satisfies PictureTable;
