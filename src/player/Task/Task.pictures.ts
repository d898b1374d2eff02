/*
 * Maps the picture names of the daily pass and the tasks to drawings, one shared by all
 * backgrounds.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/daily-pass': sprite('items/scroll') },
  fgui: {
    'bg/taskBg1': sprite('places/ground'),
    'bg/taskBg2': sprite('places/ground'),
    'bg/passBg': sprite('places/ground'),
  },
} satisfies PictureTable;
