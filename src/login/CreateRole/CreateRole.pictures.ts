/*
 * Gives the role creation its drawings: the stage behind it and four head icons, whose numbers are
 * the `tx` values of the appearance rows.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/createBg': sprite('stage') },
  icon: {
    'head/1010204': sprite('beings/head-qingluan'),
    'head/2010204': sprite('beings/head-yunhe'),
    'head/3010204': sprite('beings/head-yueyao'),
    'head/4010204': sprite('beings/head-mochen'),
  },
} satisfies PictureTable;
