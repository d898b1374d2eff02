import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/taskBg1': sprite('places/ground'), 'bg/taskBg2': sprite('places/ground') },
} satisfies PictureTable;
