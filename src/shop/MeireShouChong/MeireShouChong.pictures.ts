/*
 * Assigns a drawing to the icon of the daily recharge and a cut-out to its background.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/daily-recharge': sprite('items/chest-gold'),
    'activityBg/MeireshouchongBg': {
      cut: [656, 440],
      parts: [{ drawing: sprite('places/market'), at: [-32, -290] }],
    },
  },
} satisfies PictureTable;
