/*
 * Supplies the linked rings and the titles for links made and undone.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'linked-pets': glyph('linked-rings', { on: 'paper' }) },
  icon: {
    'rewardTitle/16': sprite('battle/w-unlinked'),
    'rewardTitle/17': sprite('battle/w-linked'),
  },
} satisfies PictureTable;
