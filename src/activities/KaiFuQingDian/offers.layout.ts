/*
 * Lays out the four offer screens and the rows that their lists show. Each screen spreads
 * eventPlace and puts its list into foot, naming the row's layout by its path. Three kinds of row
 * share paper, name and rewards and differ in what stands at their action place, which controller
 * c1 switches. The page names of c1 are a contract with the item classes, which select them by the
 * same strings.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods, line } from '@/ui/widgets/parts';
import { eventPlace } from '../container/eventPlace.layout';
import type { JuBaoHaoLiItem as Tier } from './JuBaoHaoLiItem';
import type { LimitExchangeItem as Exchange } from './LimitExchangeItem';
import type { ShengJiYouLiItem as LevelGift } from './ShengJiYouLiItem';
import type { XinFuTeHuiItem as Offer } from './XinFuTeHuiItem';

/**
 * The place and size come after the spread, so they win over those in rows. The bottom edge is at
 * 572 + 548 = 1120.
 */
const onPaper = { ...rows, at: [32, 572], size: [656, 548] } as const;

export const XinFuTeHuiView = layout({
  size: [720, 1280],
  children: { ...eventPlace, ...foot({ list: list<Offer>('KaiFuQingDian/XinFuTeHuiItem', onPaper) }) },
});

export const ShengJiYouLiView = layout({
  size: [720, 1280],
  children: { ...eventPlace, ...foot({ list: list<LevelGift>('KaiFuQingDian/ShengJiYouLiItem', onPaper) }) },
});

const side = { left: 616, title: '' } as const;

export const JuBaoHaoLiView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    rankBtn: use<IconBtn1>('Common/IconBtn1', { ...side, top: 220, title: '排行', icon: 'function-ranking' }),
    rewardBtn: use<IconBtn1>('Common/IconBtn1', {
      ...side,
      top: 336,
      title: '奖励',
      icon: 'function-details',
    }),
    ...foot({ list: list<Tier>('KaiFuQingDian/JuBaoHaoLiItem', onPaper) }),
  },
});

/**
 * The token text ends at 568 + 32 = 600, so the list starts lower, at 604, and is shorter by the
 * same 32: 604 + 516 is again 1120.
 */
export const LimitExchangeView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({
      tokenLb: text({ ...look.section, at: [40, 568], size: [640, 32], align: 'center' }),
      list: list<Exchange>('KaiFuQingDian/LimitExchangeItem', {
        ...rows,
        at: [32, 604],
        size: [656, 516],
        rows: 'grid',
        perLine: 2,
      }),
    }),
  },
});

/**
 * The width equals that of onPaper; change both together.
 */
const ROW = [656, 132] as const;

/**
 * nameLb needs markup because the items append a count that countText colours with HTML.
 */
const row = {
  paper: image('row', { fill: 0 }),
  nameLb: text({ ...look.section, markup: true, at: [20, 12] }),
  rewardList: goods([20, 50], 5, 68),
} as const;

/**
 * XinFuTeHuiItem selects soldOut before it looks at the price, so that page covers free and paid
 * offers alike.
 */
export const XinFuTeHuiItem = layout({
  size: ROW,
  controllers: { c1: ['free', 'paid', 'soldOut'] },
  children: {
    ...row,
    badge: use('Common/Flag', { title: '超值', left: 376, top: 10, size: [72, 34] }),
    freeBtn: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '免 费', show: { c1: 'free' } }),
    buyBtn: use<PayBtn>('Common/PayBtn', {
      ...line.action,
      centerY: -8,
      size: [136, 108],
      show: { c1: 'paid' },
    }),
    overLb: text({ ...line.claimed, text: '已售罄', show: { c1: 'soldOut' } }),
  },
});

/**
 * The stock text shows on two pages and goes once the gift is claimed. It takes the top right down
 * to 12 + 28 = 40, and both buttons have a centerY of their own beneath it.
 */
export const ShengJiYouLiItem = layout({
  size: ROW,
  controllers: { c1: ['locked', 'ready', 'claimed'] },
  children: {
    ...row,
    stockLb: text({
      ...look.label,
      right: 16,
      top: 12,
      size: [144, 28],
      align: 'center',
      show: { c1: ['locked', 'ready'] },
    }),
    goBtn: use<ComBtn1>('Common/ComBtn1', {
      ...line.action,
      centerY: 16,
      title: '前 往',
      show: { c1: 'locked' },
    }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', {
      ...line.action,
      centerY: 16,
      title: '领 取',
      show: { c1: 'ready' },
    }),
    overLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});

export const JuBaoHaoLiItem = layout({
  size: ROW,
  controllers: { c1: ['running', 'ready', 'claimed'] },
  children: {
    ...row,
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前 往', show: { c1: 'running' } }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领 取', show: { c1: 'ready' } }),
    overLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});

/**
 * Two cells of 324 take 648 of the list's 656, which leaves 8 for a gap. It has no controller, so
 * no part here depends on a page.
 */
export const LimitExchangeItem = layout({
  size: [324, 248],
  children: {
    paper: image('row', { fill: 0 }),
    costGrid: use<GridCom>('Common/GridCom', { at: [24, 20] }),
    arrow: image('go', { at: [150, 60] }),
    rewardGrid: use<GridCom>('Common/GridCom', { at: [188, 20] }),
    badge: use('Common/Flag', { title: '超值', left: 180, top: 10, size: [72, 34] }),
    needLb: text({ ...look.label, at: [14, 136], size: [132, 28], align: 'center' }),
    limitLb: text({ ...look.small, fontSize: 18, at: [144, 136], size: [168, 28], align: 'center' }),
    exchangeBtn: use<ComBtn1>('Common/ComBtn1', { centerX: 0, top: 168, size: [184, 64], title: '兑 换' }),
  },
});
