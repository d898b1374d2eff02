/*
 * Maps the icon of the jade page and the four heaps on its products to drawn sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'activityIcon/recharge': sprite('items/jade'),
    'firstRecharge/xianyu_1': sprite('pieces/jades1'),
    'firstRecharge/xianyu_2': sprite('pieces/jades2'),
    'firstRecharge/xianyu_3': sprite('pieces/jades3'),
    'firstRecharge/xianyu_4': sprite('pieces/jades4'),
  },
} satisfies PictureTable;
