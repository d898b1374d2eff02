/*
 * Lays out the preview of figures and its row, the pop-up for a new rank, and the pass window. The
 * classes fill the children by name and choose the controller pages, so the names here and there
 * must agree. Small helpers place the pieces that come in pairs: the arrows of the preview, and
 * the emblems and names of the old and new rank.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { attributes, passTabs, tabbedPass } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { JinHuaYuLanItem as Stage } from './JinHuaYuLanItem';

/** The player's figures, from the last stage down to the first. */
export const JinHuaYuLan = layout({
  size: [656, 1040],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '进化预览' }),
    list: list<Stage>('JinHua/JinHuaYuLanItem', {
      at: [28, 100],
      size: [600, 892],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/** Leads from a figure up to the next. */
const way = (x: number) =>
  image('go', { at: [x, -28], size: [36, 48], pivot: [0.5, 0.5], rotation: -90, hidden: true });

/**
 * With as const the page names stay literal types when they are spread into the layout, instead of
 * widening to string.
 */
const states = {
  controllers: { sideCtrl: ['left', 'right'], stateCtrl: ['far', 'next', 'now', 'past'] },
} as const;

/**
 * The 'right' page mirrors the row within its width of 600, so a child that is moved needs both
 * positions changed: the figure at 156 goes to 600 - 156 = 444, the bar at 328 with width 240 to
 * 32. The arrows, 36 wide at 138 and 426, have their middles at the same 156 and 444, and their
 * height of 48 from -28 is centred on the gap of 8 between rows.
 */
export const JinHuaYuLanItem = layout({
  size: [600, 292],
  ...states,
  children: {
    paper: image('row', { fill: 0 }),
    halo: image('halo', { at: [16, 6], size: [280, 280], when: { sideCtrl: { right: { at: [304, 6] } } } }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [156, 272],
      scale: 0.82,
      when: { sideCtrl: { right: { at: [444, 272] } } },
    }),
    icon: loader({ at: [396, 40], size: [104, 104], when: { sideCtrl: { right: { at: [100, 40] } } } }),
    nameLb: text({
      ...look.sign,
      at: [328, 148],
      size: [240, 56],
      when: { sideCtrl: { right: { at: [32, 148] } } },
    }),
    bar: use<UIBar>('Common/BarCom0', {
      at: [328, 216],
      size: [240, 32],
      show: { stateCtrl: 'next' },
      when: { sideCtrl: { right: { at: [32, 216] } } },
    }),
    leftWay: way(138),
    rightWay: way(426),
  },
});

/**
 * Centres the emblem in a column 200 wide and keeps its lower edge at 664 for any size: 84 at x
 * 124 lands on [182, 580], 104 at x 396 on [444, 560].
 */
const emblem = (x: number, size: number) =>
  loader({ at: [x + (200 - size) / 2, 664 - size], size: [size, size] });
/**
 * Given the same x as an emblem, the name fills the same column, 4 below it.
 */
const rank = (x: number, fontSize: number) => text({ ...look.sign, fontSize, at: [x, 668], size: [200, 48] });

/** A new rank is reached. */
export const JinHuaSucc = layout({
  size: [720, 1240],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    oldIcon: emblem(124, 84),
    oldLb: rank(124, 32),
    arrow: image('go', { at: [340, 596], size: [36, 48] }),
    newIcon: emblem(396, 104),
    newLb: rank(396, 40),
    ...attributes(
      { at: [88, 720], width: 544, perLine: 1 },
      { oldLb0: 'life', oldLb1: 'attack', oldLb2: 'defence', oldLb3: 'might' },
      { newLb0: 'life', newLb1: 'attack', newLb2: 'defence', newLb3: 'might' },
    ),
    ruleLeft: image('rule-l', { at: [88, 954] }),
    passLb: text({ ...look.section, text: '战令奖励', centerX: 0, top: 944 }),
    ruleRight: image('rule-r', { at: [420, 954] }),
    grid: use<GridCom>('Common/GridCom', { at: [124, 984] }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [244, 984],
      size: [400, 112],
      rows: 'across',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
    goBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, top: 1112, size: [320, 84], title: '前往' }),
    comp: use<RewardComp>('Reward/RewardComp'),
  },
});

/** The pass, a tab for each term that still has something to give. */
export const JinHuaZlView = layout({
  size: [720, 1228],
  opaque: false,
  children: {
    tabList: passTabs,
    ...tabbedPass,
  },
});
