/*
 * Lays out the main window of the hunt and its three parts: the empty cell, the auto button and
 * the egg. The names of the children are those by which TreasureHuntView reaches them, so a
 * renaming has to be made in both. Whatever belongs to manImg or nextGro is shown and hidden as
 * one; both start hidden until the view draws. The way up has its button and effect on the same
 * centre: 240 + 240 / 2 = 360 across and 660 + 80 / 2 = 700 down.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { TreasureHuntEgg as Egg } from './TreasureHuntEgg';

/**
 * Centred on a cell 112 wide: for x = 152 the label runs from 132 to 284, with its middle at 208,
 * which is 152 + 56. The next label starts at 284, so a wider one would overlap.
 */
const floorLb = (x: number) =>
  text({ ...look.onPicture, at: [x - 20, 366], size: [152, 28], align: 'center' });
/**
 * Shares its place with the empty cell below; #drawFloors shows one of the two, or neither.
 */
const grid = (x: number) => use<GridCom>('Common/GridCom', { at: [x, 254] });
/**
 * Starts at the same x and y as the grid, so a slot does not jump when a reward is chosen.
 */
const add = (x: number) => use('TreasureHunt/AddCell', { at: [x, 254] });
/**
 * Sits on the upper right corner of the cell, 8 above its edge, and stays hidden until #drawFloors
 * sets it.
 */
const dot = (x: number) => image('dot', { at: [x + 90, 246], hidden: true });
/**
 * Covers cell and label together: 254 + 140 = 394, which is where the label ends (366 + 28).
 */
const choose = (x: number) => use<kongBtn>('Common/kongBtn', { at: [x, 254], size: [112, 140] });

/** Twenty eggs in a hollow tree, under the rewards of three floors. */
export const TreasureHuntView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      bgEff: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 640], untouchable: true }),
      addImg1: add(152),
      addImg2: add(304),
      addImg3: add(456),
      grid1: grid(152),
      grid2: grid(304),
      grid3: grid(456),
      lb1: floorLb(152),
      lb2: floorLb(304),
      lb3: floorLb(456),
      redImg1: dot(152),
      redImg2: dot(304),
      redImg3: dot(456),
      rewardBtn1: choose(152),
      rewardBtn2: choose(304),
      rewardBtn3: choose(456),
      list: list<Egg>('TreasureHunt/TreasureHuntEgg', {
        at: [50, 432],
        size: [620, 580],
        rows: 'grid',
        perLine: 5,
        gap: [4, 4],
        selection: 'none',
        opaque: false,
      }),
      manImg: group({ hidden: true }),
      topPlaque: image('title', { at: [210, 684], size: [300, 76], group: 'manImg' }),
      topLb: text({ ...look.title, text: '已登顶', at: [230, 684], size: [260, 76], group: 'manImg' }),
      nextGro: group({ hidden: true }),
      enterEff: use<SpineEffComp>('Common/SpineEffComp', {
        at: [360, 700],
        untouchable: true,
        group: 'nextGro',
      }),
      enterEffBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [240, 660],
        size: [240, 80],
        title: '前往下一层',
        group: 'nextGro',
      }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 202 }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    giftBtn: use<ThingBtn>('Common/ThingBtn', { at: [16, 264], title: '礼包', icon: 'items/giftbox' }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [616, 264], title: '排行', icon: 'function-ranking' }),
    ...foot({
      cengLb: use<UILabel>('Common/TextPlate', { at: [32, 1064], size: [128, 52] }),
      skipBtn: use<UIButton>('Common/CheckBox', { at: [176, 1060] }),
      skipLb: text({ ...look.onPicture, text: '跳过动画', at: [236, 1074] }),
      openBtn: use<UIButton>('TreasureHunt/SmashAllBtn', { at: [376, 1044] }),
    }),
  },
});

/** Waits for a choice. */
export const AddCell = layout({
  size: [112, 112],
  children: { cell: image('cell-empty', { fill: 0 }), plus: image('plus', { fill: 26 }) },
});

/**
 * A check button that flips its own selected state; #toggleAuto reads that state after the click
 * and sets it back where auto mode is refused. The page "yes" swaps just the sprite of the box.
 */
export const SmashAllBtn = layout({
  kind: 'button',
  toggle: 'check',
  size: [308, 88],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    face: image('main', { fill: 0 }),
    box: image('check', {
      at: [44, 18],
      size: [44, 44],
      when: { selected: { yes: { sprite: 'check-on' } } },
    }),
    words: text({ ...look.button, text: '一键砸蛋', at: [92, 20], size: [180, 40] }),
  },
});

/**
 * Five eggs of 120 with four gaps of 4 take 616 of the list's 620, and four rows of 140 with three
 * gaps take 572 of 580, so a larger egg would no longer fit. The picture is larger than the button
 * and ends level with the nest, at 135. The effects are untouchable, so that clicks reach the egg.
 */
export const TreasureHuntEgg = layout({
  kind: 'button',
  size: [120, 140],
  pivot: [0.5, 0.5],
  controllers: { c1: ['whole', 'smashed'] },
  children: {
    nest: image('eggs/nest', { at: [8, 104], size: [104, 31] }),
    egg: image('eggs/spirit', {
      at: [-9, -32],
      size: [138, 167],
      when: { c1: { smashed: { sprite: 'eggs/shell-foot' } } },
    }),
    spineEff: use<SpineEffComp>('Common/SpineEffComp', { at: [60, 66], untouchable: true }),
    spineEff1: use<SpineEffComp>('Common/SpineEffComp', { at: [60, 66], untouchable: true }),
  },
});
