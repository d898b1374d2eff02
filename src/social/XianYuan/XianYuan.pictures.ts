/*
 * Tells which drawing stands for each picture that the bond windows ask for by path. The keys are
 * built from the same item and window ids that the game uses, so they follow when an id changes.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { personParts } from '@/ui/figures/personParts';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { KNOT, RINGS } from './items';

const { xianYuan_Main, xianYuan_Task, xianYuan_xuyuanshu } = UIConstEnum;

/**
 * Generated keys count from different starts: bubbles run from pao0 to pao7, while the first ring,
 * at index 0, gets items/ring-1.
 */
export default {
  '': {
    ...Object.fromEntries(
      [0, 1, 2, 3, 4, 5, 6, 7].map((quality) => [`Common/pao${quality}`, sprite(`pieces/pao${quality}`)]),
    ),
    'bond-wall': glyph('player-next'),
    'bond-shade': { box: [300, 390], parts: personParts('mochen', [150, 380]) },
    'bond-seek': glyph('health-normal', { size: 52, on: 'paper' }),
  },
  icon: {
    [`item/${KNOT}`]: sprite('items/knot'),
    ...Object.fromEntries(RINGS.map((ring, index) => [`item/${ring}`, sprite(`items/ring-${index + 1}`)])),
    [`wayIcon/${xianYuan_Task}`]: sprite('items/scroll'),
    [`xianyuan/${xianYuan_Main}`]: sprite('places/bond'),
    [`xianyuan/${xianYuan_xuyuanshu}`]: sprite('places/wish'),
    'xianyuan/xianyuanlizheng_bg': sprite('places/bond'),
  },
} satisfies PictureTable;
