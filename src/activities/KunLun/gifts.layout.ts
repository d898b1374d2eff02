/*
 * Describes the day gift screen and the card repeated in it. The screen puts its list at the foot
 * over the shared event parts, and each card switches its look through three controllers: c1 for
 * the colours, c2 for button or tick, and wayCtrl for the link to the next card.
 */
import { foot, image, layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { ladderWays } from '@/ui/widgets/parts';
import { eventPlace } from '../container/eventPlace.layout';
import type { KunLunDayItem as Gift } from './KunLunDayItem';

/**
 * Two cards of 304 with a gap of 48 and 12 of padding on both sides make exactly the list's width
 * of 680.
 */
export const KunLunDayView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({
      list: list<Gift>('KunLun/KunLunDayItem', {
        at: [20, 560],
        size: [680, 572],
        rows: 'snake',
        perLine: 2,
        gap: [48, 36],
        padding: [12, 12],
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/**
 * The goods list is scaled by 64/112, so its 372 by 112 becomes about 213 by 64 and ends at 110,
 * just above the button at 116.
 */
export const KunLunDayItem = layout({
  size: [304, 192],
  controllers: {
    c1: ['light', 'dark'],
    c2: ['done', 'open'],
    wayCtrl: ['none', 'right', 'bottom', 'left'],
  },
  children: {
    paper: image('row', { fill: 0, when: { c1: { dark: { sprite: 'track' } } } }),
    namelb: text({
      ...look.section,
      at: [0, 12],
      size: [304, 32],
      align: 'center',
      when: { c1: { dark: { color: look.cream.color } } },
    }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [46, 46],
      size: [372, 112],
      scale: 64 / 112,
      rows: 'across',
      gap: 16,
      align: 'middle',
      selection: 'none',
      opaque: false,
    }),
    doBtn: use<ComBtn0>('Common/ComBtn0', { at: [76, 116], size: [152, 64], show: { c2: 'open' } }),
    tick: image('battle/tick', { at: [126, 122], size: [52, 52], show: { c2: 'done' } }),
    ...ladderWays('wayCtrl'),
  },
});
