/*
 * Lays out the voucher panel and the card of a single pack. The shopkeeper stands in the middle
 * before a halo, and the packs lie in a grid on the panel at the foot. The list names its card by
 * path and takes its class as a type only.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComNiuDanItem0 as Pack } from './ComNiuDanItem0';

/**
 * Three cards of 213 and two gaps of 8 take 655 of the list's 656, so a wider card or gap would no
 * longer fit three to a line.
 */
export const NiuDanDaiJingQuanView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [150, 196], size: [420, 420] }),
      keeper: image('people/shopkeeper', { centerX: 0, top: 252 }),
    }),
    txt_acttime: use<UILabel>('Common/TextPlate', { centerX: 0, top: 212 }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 572], size: [704, 572] }),
      list_duihuan: list<Pack>('NiuDan/ComNiuDanItem0', {
        at: [32, 592],
        size: [656, 532],
        rows: 'grid',
        perLine: 3,
        gap: [8, 12],
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/** A pack of vouchers. */
export const ComNiuDanItem0 = layout({
  size: [213, 252],
  children: {
    paper: image('row', { fill: 0 }),
    txt_name: text({ ...look.section, at: [0, 12], size: [213, 32], align: 'center' }),
    loader_res: loader({ at: [12, 48], size: [189, 92], fit: 'scale' }),
    txt_limit: text({ ...look.small, at: [0, 144], size: [213, 28], align: 'center' }),
    img_touch: use<ComBtn1>('Common/ComBtn1', { at: [38, 176], size: [137, 62] }),
  },
});
