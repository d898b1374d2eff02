/*
 * Maps the daily deals icon, keyed by the activity's id, and the background to sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  icon: { [`activityIcon/${UIConstEnum.daily_deals}`]: sprite('items/luckybag') },
  fgui: { 'bg/daily_deals': sprite('places/market') },
} satisfies PictureTable;
