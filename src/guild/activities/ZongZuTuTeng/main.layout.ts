/*
 * Lays out the main totem screen, with the totem and its power in the middle and the cards and the
 * page of the current tab at the foot. The screen's tabCtrl decides which of the three pages
 * shows; each card has its own controllers for being chosen and being locked. A totem's head is a
 * layout of its own, which the cards take in by path.
 */
import { drawing, foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look, VEIL } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { stars } from '@/ui/widgets/parts';
import type { TotemAwakeningPage as AwakeningPage } from './TotemAwakeningPage';
import type { TotemJadePage as JadePage } from './TotemJadePage';
import type { TotemLevelPage as LevelPage } from './TotemLevelPage';
import type { TuTengGrid as Head } from './TuTengGrid';
import type { ZongZuTuTengCard as Card } from './ZongZuTuTengCard';

/**
 * All three pages lie on the same spot, and tabCtrl keeps them from showing together. The size
 * repeats that of the page layouts, and the height of 360 is that of the panel behind them.
 */
const page = { at: [0, 804], size: [720, 360] } as const;

/**
 * The row of cards is measured for five: 5 * 128 plus 4 gaps of 8 is 672, its full width. A wider
 * card or a sixth totem no longer fits without scrolling.
 */
export const ZongZuTuTeng = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['jades', 'awakening', 'level'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      pillar: image('pieces/totem', { at: [200, 370] }),
      totemImg: loader({ at: [160, 112], size: [400, 304] }),
      powerLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 448, size: [220, 44] }),
    }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
    attrBtn: use<IconBtn1>('Common/IconBtn1', {
      right: 12,
      top: 116,
      title: '总属性',
      icon: 'function-details',
    }),
    ...foot({
      shelf: image('track', { at: [8, 616], size: [704, 180] }),
      cardList: list<Card>('ZongZuTuTeng/ZongZuTuTengCard', {
        at: [24, 628],
        size: [672, 160],
        rows: 'across',
        gap: 8,
        opaque: false,
      }),
      panel: use('Common/Panel', { at: [8, 804], size: [704, 360] }),
      jadePage: use<JadePage>('ZongZuTuTeng/TotemJadePage', { ...page, show: { tabCtrl: 'jades' } }),
      awakeningPage: use<AwakeningPage>('ZongZuTuTeng/TotemAwakeningPage', {
        ...page,
        show: { tabCtrl: 'awakening' },
      }),
      levelPage: use<LevelPage>('ZongZuTuTeng/TotemLevelPage', { ...page, show: { tabCtrl: 'level' } }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '图腾' }),
  },
});

/** A totem's head, in the frame of its star. */
export const TuTengGrid = layout({
  size: [112, 112],
  children: {
    frameImg: loader({ fill: 0 }),
    headImg: loader({ fill: 10 }),
    starList: stars([0, 78], 112, 22),
  },
});

/**
 * The card's class sets lockCtrl by the page names 'open' and 'locked', so they must stay the same
 * in both places. The mask is 96 wide inside a head of 112, which leaves 8 of the frame uncovered
 * on each side, while the mark for the chosen card reaches 4 beyond the head. The dot starts
 * hidden until setData decides on it.
 */
export const ZongZuTuTengCard = layout({
  kind: 'button',
  size: [128, 160],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], lockCtrl: ['open', 'locked'] },
  children: {
    grid: use<Head>('ZongZuTuTeng/TuTengGrid', { at: [8, 4] }),
    chosen: image('cell-on', { at: [4, 0], size: [120, 120], show: { selected: 'yes' } }),
    mask: drawing({ at: [16, 12], size: [96, 96], color: VEIL, alpha: 0.6, show: { lockCtrl: 'locked' } }),
    lock: image('beings/lock', { at: [44, 32], size: [40, 48], show: { lockCtrl: 'locked' } }),
    levelLb: text({ ...look.onPicture, fontSize: 20, at: [18, 8], size: [96, 28] }),
    nameLb: text({
      ...look.cream,
      bold: true,
      left: 0,
      right: 0,
      top: 122,
      size: [128, 32],
      align: 'center',
    }),
    redImg: image('dot', { right: 0, top: -2, hidden: true }),
  },
});
