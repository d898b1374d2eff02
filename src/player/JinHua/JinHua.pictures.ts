import { type PictureTable, sprite } from '@art/drawings';
import { RANKS } from './ranks';

export default {
  icon: Object.fromEntries(RANKS.map((_, index) => [`jinhua/${index + 1}`, sprite(`ranks/${index + 1}`)])),
} satisfies PictureTable;
