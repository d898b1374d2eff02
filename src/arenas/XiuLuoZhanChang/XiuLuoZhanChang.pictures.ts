import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'item/1182': sprite('items/ticket'),
    'xiuluozhanchang/xlzc_rank1': sprite('beings/view-fire'),
    'xiuluozhanchang/xlzc_rank2': sprite('beings/view-dark'),
    'xiuluozhanchang/xlzc_rank3': sprite('beings/view-water'),
  },
  fgui: { 'bg/xlzc_bg': sprite('places/void') },
} satisfies PictureTable;
