/*
 * Composes the war's pictures and exports them as one table, keyed by group and name. One
 * composition of two battlefields serves both as the full page of 720 by 1536 and as a cut-out of
 * it in the shape of a paper sheet, so a change to it shows in all four backgrounds.
 */
import { type Cutting, glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const BLESSINGS = ['fire-strength', 'light-speed', 'wood-luck', 'water-heal', 'earth-tough', 'dark-attack'];

/** The celestial court and the dungeon, with a rift of light between them. */
const realms = (size: Cutting['cut'], left = 0, top = 0): Cutting => ({
  cut: size,
  parts: [
    { drawing: sprite('battlefields/palace'), at: [-40 - left, -190 - top] },
    {
      drawing: sprite('battlefields/demon'),
      at: [40 - left, -190 - top],
      within: `M${426 - left} ${-top}H${720 - left}V${1536 - top}H${186 - left}Z`,
    },
    { drawing: sprite('places/rift'), at: [-left, -top] },
  ],
});

const page = realms([720, 1536]);

/** In a sheet of paper, whose corners turn inwards. */
const WINDOW =
  'M16 0H608A16 16 0 0 0 624 16V448A16 16 0 0 0 608 464H16A16 16 0 0 0 0 448V16A16 16 0 0 0 16 0Z';
/**
 * The offset of 48 centres the window in the page, as 48 + 624 + 48 = 720. The slanted edge moves
 * along with it, from x 426 to 378 at the page's top.
 */
const inPaper: Cutting = {
  cut: [624, 464],
  parts: [{ drawing: realms([624, 464], 48, 200), at: [0, 0], within: WINDOW }],
};

export default {
  '': {
    'war-exit': glyph('exit-door'),
    'war-person': glyph('person', { size: 44, on: 'paper' }),
  },
  icon: {
    [`mainBtn/${UIConstEnum.XianMoZhiZhan_porch}`]: sprite('items/sword-2'),
    'activityBg/xianMoZhizhanTopBg1': page,
    'activityBg/xianMoZhizhanTopBg2': page,
    'activityBg/xianMoZhizhanTopBg3': inPaper,
    'activityBg/xianMoZhizhanTopBg4': page,
    ...Object.fromEntries(BLESSINGS.map((name) => [`xmzz_buff/${name}`, sprite(`skills/${name}`)])),
  },
} satisfies PictureTable;
