/*
 * Lays out two pop-ups: the purchase window, with one card for what comes at once and one for the
 * whole, and the small notice about the growth fund. `laterLb` lies in the first card, across the
 * place of `list1`, so the two would overlap if goods were listed there as well.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/**
 * The two lists differ in their top edge alone. The scale of 0.8 brings 664 by 264 down to about
 * 531 by 211, which fits a card of 576 by 236: the first list runs from 158 to about 369, its card
 * from 140 to 376.
 */
const goods = (top: number) =>
  list<GridCom>('Common/GridCom', {
    at: [56, top],
    size: [664, 264],
    scale: 0.8,
    rows: 'grid',
    perLine: 5,
    gap: [24, 24],
    selection: 'none',
  });

/** What a fund brings at once, and what in all. */
export const FundBuyView = layout({
  size: [640, 788],
  children: {
    baseBg: use('Common/DialogComp', { fill: 0 }),
    nameLb: text({ ...look.title, fontSize: 40, letterSpacing: 0, centerX: 0, top: 0, size: [260, 76] }),
    nowLb: text({ ...look.section, text: '购买后立即可领', at: [56, 100] }),
    card1: image('row', { at: [32, 140], size: [576, 236] }),
    list1: goods(158),
    laterLb: text({ ...look.body, text: '升级后即可领取', at: [56, 240], size: [528, 34], align: 'center' }),
    allLb: text({ ...look.section, text: '总共可领', at: [56, 396] }),
    card2: image('row', { at: [32, 436], size: [576, 236] }),
    list2: goods(454),
    buyBtn: use<ComBtn2>('Common/ComBtn2', { centerX: 0, top: 684, size: [344, 80] }),
  },
});

/** Floats over everything for a moment, below what tells of an achievement. */
export const FundTipsView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    paper: image('tips', { at: [80, 292], size: [560, 128] }),
    heading: text({ ...look.section, text: '成长基金可领取', at: [112, 310] }),
    jade: image('items/jade', { at: [112, 348], size: [48, 48] }),
    numLb: text({ ...look.itemName, at: [168, 353] }),
    goBtn: use<ComBtn0>('Common/ComBtn0', { at: [408, 320], size: [152, 72], title: '前往' }),
    closeBtn: use<UIButton>('Common/CloseBtn', { at: [580, 260], size: [72, 72] }),
  },
});
