import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/daily-deals': sprite('items/luckybag') },
  fgui: { 'bg/daily_deals': sprite('places/market') },
} satisfies PictureTable;
