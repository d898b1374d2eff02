/*
 * Maps this package's icon names to the sprites that draw them.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'rewardTitle/1': sprite('pieces/word-idle'),
    'yijie/win': sprite('battle/w-win'),
    'yijie/fail': sprite('battle/w-lose'),
  },
} satisfies PictureTable;
