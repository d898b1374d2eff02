import { type Cutting, type PictureTable, sprite } from '@art/drawings';

/** The sky behind one of the three best, as large as his card has room for it. */
const sky = (camp: string, cut: Cutting['cut'], scale = 1): Cutting => ({
  cut,
  scale,
  parts: [{ drawing: sprite(`beings/view-${camp}`), at: [0, -40] }],
});

export default {
  icon: {
    'item/1182': sprite('items/ticket'),
    'xiuluozhanchang/xlzc_rank1': sky('fire', [220, 160], 220 / 192),
    'xiuluozhanchang/xlzc_rank2': sky('dark', [192, 136]),
    'xiuluozhanchang/xlzc_rank3': sky('water', [192, 136]),
  },
  fgui: { 'bg/xlzc_bg': sprite('places/void') },
} satisfies PictureTable;
