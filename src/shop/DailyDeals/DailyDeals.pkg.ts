/*
 * Lays out the daily deals view and the row for one gift. Controllers do the switching in both:
 * offerCtrl decides what stands on the slab below the list, while in a row c1 picks the wrapping
 * and statueCtrl swaps the buy button for the claimed text. Each such part names the pages it
 * shows on, so setting a page switches them together.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import { goods, line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { DailyDealsItem as Gift } from './DailyDealsItem';

/**
 * Shared by the discount, the cost icon, its text and the buy button, so that they come and go as
 * one and leave the slab to yijianBtn on page claim.
 */
const bundle = { show: { offerCtrl: 'bundle' } } as const;

/**
 * On page over the slab is gone and the rest moves down by 128: the panel's top goes from 488 to
 * 616 and its height from 656 to 528, which keeps its bottom at 1144. The list holds four gifts
 * without scrolling, as 4 * 112 + 3 * 8 = 472.
 */
export const DailyDealsView = layout({
  size: [720, 1280],
  controllers: { offerCtrl: ['bundle', 'claim', 'over'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 112 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [346, 468], scale: 0.8, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', {
        at: [8, 488],
        size: [704, 656],
        when: { offerCtrl: { over: { at: [8, 616], size: [704, 528] } } },
      }),
      list: list<Gift>('DailyDeals/DailyDealsItem', {
        at: [32, 512],
        size: [656, 472],
        rows: 'down',
        gap: 8,
        selection: 'none',
        when: { offerCtrl: { over: { at: [32, 640] } } },
      }),
      slab: image('track', { at: [32, 1000], size: [656, 120], show: { offerCtrl: ['bundle', 'claim'] } }),
      discountLb: text({
        ...look.cream,
        ...bundle,
        at: [64, 1028],
        fontSize: 48,
        lineHeight: 64,
        bold: true,
      }),
      costIcon: loader({ ...bundle, at: [224, 1036], size: [48, 48] }),
      getLb: text({ ...look.cream, ...bundle, at: [280, 1042], fontSize: 28, lineHeight: 36, bold: true }),
      buyBtn: use<ComBtn2>('Common/ComBtn2', { ...bundle, at: [372, 1018], size: [296, 84] }),
      yijianBtn: use<ComBtn2>('Common/ComBtn2', {
        at: [212, 1018],
        size: [296, 84],
        title: '一键领取',
        show: { offerCtrl: 'claim' },
      }),
    }),
  },
});

/**
 * The wrappings share one spot, so each needs a page of its own, named as in c1.
 */
const wrapping = (name: string, page: string) =>
  image(`items/${name}`, { at: [18, 10], size: [92, 92], show: { c1: page } });

/** A gift; its wrapping tells which one of the day it is. */
export const DailyDealsItem = layout({
  size: [656, 112],
  controllers: { c1: ['first', 'second', 'third', 'fourth'], statueCtrl: ['claimed', 'open'] },
  children: {
    paper: image('row', { fill: 0 }),
    bag: wrapping('luckybag', 'first'),
    woodenChest: wrapping('chest-wood', 'second'),
    silverChest: wrapping('chest-silver', 'third'),
    goldenChest: wrapping('chest-gold', 'fourth'),
    list: goods([132, 18], 4),
    buyBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 18,
      top: 18,
      size: [148, 76],
      show: { statueCtrl: 'open' },
    }),
    claimedLb: text({ ...line.claimed, right: 18, size: [148, 32], show: { statueCtrl: 'claimed' } }),
  },
});
