import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/comBotBg': sprite('paper') },
} satisfies PictureTable;
