/*
 * Lays out the notices for an unlocked totem and for a new star or awakening, and the window with
 * the sum of all totems. The two notices share their paper and the style of their heads. In the
 * second, pageCtrl swaps heads for badges, and firstCtrl matters only on the awakening page.
 */
import { image, layout, listOf, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import { attributes, closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { TuTengGrid as Head } from './TuTengGrid';

/**
 * Held by its bottom edge, so it grows with the layout: 296 high in a notice of 820, 388 in one of
 * 912.
 */
const paper = image('pop', { left: 32, right: 32, top: 516, bottom: 8 });
const comp = use<RewardComp>('Reward/RewardComp');
/**
 * Takes the left edge: 304 centres a head of 112 in 720, while 184 and 424 put two equally far
 * from the middle.
 */
const head = (x: number) => use<Head>('ZongZuTuTeng/TuTengGrid', { at: [x, 588] });
/**
 * Its middle is at 360 and 644, halfway between the two heads and level with them.
 */
const go = image('go', { at: [342, 620], size: [36, 48] });

/** A totem can be raised from now on. */
export const TuTengJieSuo = layout({
  size: [720, 820],
  opaque: false,
  children: {
    paper,
    grid: head(304),
    nameLb: text({ ...look.itemName, left: 64, right: 64, top: 728, align: 'center' }),
    comp,
    hint: closeHint,
  },
});

const onStar = { show: { pageCtrl: 'star' } } as const;
const onAwakening = { show: { pageCtrl: 'awakening' } } as const;
/**
 * Shares its middle with the head that it replaces: 196 + 44 and 184 + 56 both give 240. The
 * earlier badge overrides the condition after the spread, since a first awakening has a text in
 * that place.
 */
const badge = (x: number) => loader({ at: [x, 600], size: [88, 88], ...onAwakening });

/** A new star, or a new awakening. */
export const TuTengUpStarSucc = layout({
  size: [720, 912],
  opaque: false,
  controllers: { pageCtrl: ['star', 'awakening'], firstCtrl: ['no', 'first'] },
  children: {
    paper,
    leftGrid: { ...head(184), ...onStar },
    go,
    rightGrid: { ...head(424), ...onStar },
    activatedLb: text({
      ...look.section,
      text: '已激活',
      at: [176, 628],
      size: [128, 32],
      align: 'center',
      show: { pageCtrl: 'awakening', firstCtrl: 'first' },
    }),
    lastImg: { ...badge(196), show: { pageCtrl: 'awakening', firstCtrl: 'no' } },
    badgeImg: badge(436),
    well: image('well', { at: [88, 732], size: [544, 132] }),
    disc: image('disc-dark', { at: [108, 754], size: [88, 88], ...onAwakening }),
    effectImg: loader({ at: [128, 774], size: [48, 48], ...onAwakening }),
    effectLb: text({ ...look.section, at: [216, 752], size: [396, 32], ...onAwakening }),
    describeLb: text({ ...look.body, at: [216, 788], size: [396, 68], ...onAwakening }),
    blessingLb: text({ ...look.body, at: [112, 780], size: [496, 34], align: 'center', ...onStar }),
    comp,
    hint: closeHint,
  },
});

/**
 * A function, so that each of the six lines gets a text of its own. Two of 264 and the gap of 32
 * make up the list's width of 560.
 */
const total = () => text({ ...look.section, size: [264, 40] });

/** What all totems give together. */
export const TuTengAttr = layout({
  size: [640, 432],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '总属性' }),
    ...attributes(
      { at: [40, 112], width: 560 },
      { lifeLb: 'life', attackLb: 'attack', armourLb: 'armour', wardLb: 'ward' },
    ),
    others: listOf(
      { at: [40, 236], size: [560, 152], rows: 'grid', perLine: 2, gap: [32, 12], selection: 'none' },
      { lb0: total(), lb1: total(), lb2: total(), lb3: total(), lb4: total(), lb5: total() },
    ),
  },
});
