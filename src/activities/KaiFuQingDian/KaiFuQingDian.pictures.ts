/*
 * Describes the pictures of the new-server events as drawings put together from sprites and
 * beasts. `night` and `view` build the banners by laying a figure over a cut-out part of a place,
 * while the icons and backgrounds are plain sprites. The table at the end joins these drawings to
 * the names under which the pictures are asked for.
 */
import { type Cutting, type Drawing, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { TOKENS } from './celebration';

/**
 * Each of the two is used in an exchange banner and as the icon of a token, so what the banner
 * shows and what the player pays with look alike.
 */
const JUJUBE = 'items/jujube';
const PETAL = 'items/petal';

/** A beast in the night of the festival. */
function night(beast: Beast): Cutting {
  // The place is shifted left and up, so that its point [36, 300] falls on the corner of the cut.
  // The beast comes second and so lies over it.
  return {
    cut: [648, 296],
    parts: [
      { drawing: sprite('places/festival'), at: [-36, -300] },
      { drawing: { box: [360, 276], parts: partsOf(beast) }, at: [270, 12] },
    ],
  };
}

/** A thing, or a beast, before a part of a place. */
function view(
  place: string,
  [x, y]: readonly [number, number],
  front: Drawing,
  at: Cutting['parts'][0]['at'],
): Cutting {
  // `x` and `y` name the corner of the place where the cut begins, hence the minus signs. With
  // [200, 360] the banner shows the place from 200 to 504 across and from 360 to 584 down. `at` is
  // measured in the banner, not in the place.
  return {
    cut: [304, 224],
    parts: [
      { drawing: sprite(place), at: [-x, -y] },
      { drawing: front, at },
    ],
  };
}

const beast = (name: Beast): Drawing => ({ box: [220, 150], parts: partsOf(name) });
const item = (name: string): Drawing => ({ sprite: name, size: 130 });

export default {
  '': {
    'KaiFuQingDian/1_1': night('fenghuang'),
    'KaiFuQingDian/1_2': night('qilin'),
    'celebration-offers': view('places/market', [200, 360], beast('taotie'), [42, 8]),
    'celebration-levels': view('places/growth', [200, 360], beast('qinglong'), [42, 8]),
    'celebration-treasures': view('places/market', [0, 360], beast('pixiu'), [42, 8]),
    'celebration-exchange': view('places/festival', [60, 300], item(JUJUBE), [100, 10]),
    'celebration-exchange2': view('places/festival', [60, 560], item(PETAL), [88, 10]),
    'celebration-spirit': view('places/stars', [200, 300], beast('jiuwei'), [42, 8]),
  },
  icon: {
    'activityIcon/new-server': sprite('items/giftbox'),
    'activityIcon/level-gifts': sprite('items/ginseng'),
    'activityIcon/treasures': sprite('items/ingot'),
    'activityIcon/exchange': sprite(JUJUBE),
    'item/1001': sprite('items/medal'),
    'item/1002': sprite('items/pendant-2'),
    [`item/${TOKENS[0]}`]: sprite(JUJUBE),
    [`item/${TOKENS[1]}`]: sprite(PETAL),
  },
  fgui: { 'bg/kaifuBg': sprite('places/festival'), 'bg/levelGiftBg': sprite('places/growth') },
} satisfies PictureTable;
