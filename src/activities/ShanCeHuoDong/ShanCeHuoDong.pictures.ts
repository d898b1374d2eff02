import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/rebate': sprite('items/ticket'),
    'mainBtn/review': sprite('items/letter'),
    'item/101': sprite('items/ticket'),
  },
} satisfies PictureTable;
