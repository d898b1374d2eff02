/*
 * Maps the picture names of these screens to drawings. Merit and wisdom take their keys from the
 * shared ids, so a changed id moves its picture along. One landscape serves whole as the room
 * background and, cut at other offsets, for the two banners.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { MERIT, WISDOM } from './rewards';

export default {
  '': {
    'dock-pass': glyph('scroll-quill', { size: 56 }),
    [`SanHuang/${MERIT}`]: sprite('items/medal'),
    [`SanHuang/${WISDOM}`]: sprite('items/scroll'),
  },
  icon: {
    [`item/${MERIT}`]: sprite('items/medal'),
    'zl_bg/sanhuang': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/penglai'), at: [-32, -420] },
        { drawing: { box: [260, 196], parts: partsOf('qinglong') }, at: [388, 8] },
      ],
    },
  },
  fgui: {
    'bg/sanhuangBg': sprite('places/penglai'),
    'bg/sanhuangBg1': { cut: [624, 436], parts: [{ drawing: sprite('places/penglai'), at: [-48, -322] }] },
  },
} satisfies PictureTable;
