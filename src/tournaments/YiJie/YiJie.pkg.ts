/*
 * Describes the hub as data: the frame with its two tabs, the two pages and the card they share.
 * The views of the same names take their children from here, so a renamed child has to be renamed
 * in its class too. Both pages build their list from the same grid and differ in the number of
 * rows and in what stands above it. What a card shows follows its state controller, which
 * YiJieItem sets.
 */
import { group, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { PodiumPlace as Best } from '../FengShenBang/PodiumPlace';
import type { YiJieItem as Card } from './YiJieItem';
import type { YiJieItem1 as CrossCard } from './YiJieItem1';

/**
 * The order of the pages counts: cross is 0 and own is 1, as in the arrays of YiJieEntry.
 */
export const YiJieEntry = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['cross', 'own'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '异界' }),
  },
});

/**
 * Two cards and the gap give the grid's width: 344 + 8 + 344 = 696. Three rows are 3 * 228 - 8 =
 * 676 high, two are 448, as the last row has no gap below it.
 */
const CARD = [344, 220] as const;

/** So many rows of cards, right above the dock. */
const cards = (rows: number) => ({
  left: 12,
  bottom: 120,
  size: [696, rows * (CARD[1] + 8) - 8] as const,
  rows: 'grid' as const,
  perLine: 2,
  gap: 8,
  selection: 'none' as const,
});

const bg = loader({ fill: 0, fit: 'cover' });

/** The modes against other zones, below a beast that guards the way there. */
export const KuaFuMainView = layout({
  size: [720, 1280],
  children: {
    bg,
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 476], scale: 0.8, untouchable: true }),
    }),
    list: list<CrossCard>('YiJie/YiJieItem1', cards(3)),
  },
});

/**
 * The first place stands between the other two and 32 higher.
 */
const best = (at: Pair) => use<Best>('FengShenBang/PodiumPlace', { at, untouchable: true });

/** The modes of the own zone, below the best three of the investiture tournament. */
export const YIJieMainView = layout({
  size: [720, 1280],
  children: {
    bg,
    ...middle({ place2: best([3, 154]), place3: best([417, 154]), place1: best([210, 122]) }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [340, 44] }),
    list: list<Card>('YiJie/YiJieItem', cards(2)),
  },
});

/**
 * The t0 transition fades this group in, so a part left out of it, such as redImg, doesn't fade
 * with the card.
 */
const whole = { group: 'posGroup' } as const;
/**
 * For parts that need a mode; a card that is still to come has neither icon nor title.
 */
const known = { ...whole, show: { state: ['open', 'locked'] } };
/**
 * These lines need no state of their own, since group_time itself shows only on an open card.
 */
const time = { group: 'group_time' } as const;

const card = {
  kind: 'button',
  size: CARD,
  pivot: [0.5, 0.5],
  controllers: { state: ['open', 'locked', 'toCome'] },
  children: {
    posGroup: group(),
    paper: image('row', { ...whole, fill: 0, when: { state: { toCome: { sprite: 'track' } } } }),
    icon: loader({ ...known, at: [12, -4], size: [132, 132] }),
    title: text({ ...look.sign, ...known, align: 'left', at: [152, 14], size: [184, 56] }),
    group_time: group({ ...whole, show: { state: 'open' } }),
    timeDes: text({ ...look.small, ...time, at: [152, 70], size: [180, 28] }),
    tdtimeLb: text({ ...look.label, ...time, at: [152, 98], size: [180, 28] }),
    group_list: group({ ...whole, show: { state: 'open' } }),
    list: { ...goods([14, 132], 4), group: 'group_list' },
    lock: image('beings/lock', { ...whole, at: [32, 146], show: { state: 'locked' } }),
    lockLb: text({ ...look.label, ...whole, at: [92, 160], size: [236, 28], show: { state: 'locked' } }),
    crossImg: use('Common/Flag', {
      ...whole,
      title: '跨服',
      right: 14,
      top: 95,
      size: [64, 34],
      hidden: true,
    }),
    cloud: image('jingQingQiDai', { ...whole, centerX: 0, top: 24, show: { state: 'toCome' } }),
    toComeLb: text({
      ...look.sign,
      ...whole,
      text: '敬请期待',
      left: 0,
      right: 0,
      top: 128,
      color: CREAM,
      show: { state: 'toCome' },
    }),
    redImg: image('dot', { right: -4, top: -4, hidden: true }),
  },
  transitions: { t0: { moves: { posGroup: { from: { alpha: 0 }, seconds: 0.3 } } } },
} as const;

/**
 * Two layouts from one description, so a change to the card reaches both pages.
 */
export const YiJieItem = layout(card);
export const YiJieItem1 = layout(card);
