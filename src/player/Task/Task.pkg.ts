/*
 * Describes the task screen, its rows, the button that leads to a task and the passing tip as
 * plain data that the layout code turns into components. What is seen depends on controllers: a
 * child names a controller and a page in `show` or `when`, so changing the page swaps whole sets
 * of children at once. The screen has one controller for its two tabs and one for the categories
 * of achievements, and each row has its own for the state of its task. Labels without a text here,
 * and the bars and lists, hold nothing until they are filled from outside.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods, tabs } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { TaskItem as Task } from './TaskItem';

export * from './pass.layout';

/**
 * Spread into a child, this ties it to the achievements tab. Spreading is shallow: a child that
 * also sets its own `show` after it replaces the condition and does not add to it.
 */
const achievements = { show: { tabCtrl: 'achievements' } } as const;
const daily = { show: { tabCtrl: 'daily' } } as const;

/**
 * The page counts from 0 in the order of `cjCtrl`, whereas `yqfl` in the table of achievements
 * counts from 1. The tabs stand edge to edge at 40, 253 and 466, and the last ends at 679, within
 * the track that runs from 32 to 688.
 */
const category = (title: string, page: number) =>
  use<SysTab>('Common/SysTab', {
    ...achievements,
    title,
    left: 40 + 213 * page,
    bottom: 36,
    size: [213, 80],
    opens: { cjCtrl: page },
  });

/**
 * The bars of both tabs share one place and size, which works because their conditions exclude
 * each other; a bar without its condition would cover the other. The list ends 128 above the
 * bottom to clear what stands there: the button for claiming all reaches up to 120 and the track
 * of categories to 116. The pass button and its label carry no tab condition, so they stay on both
 * tabs, and one group holds them together.
 */
export const TaskView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['achievements', 'daily'], cjCtrl: ['growth', 'battle', 'life'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    guide: image('people/guide-glad', { at: [-20, 52], size: [300, 400] }),
    panel: use('Common/Panel', { left: 8, right: 8, top: 416, bottom: 8 }),
    board: image('name', { at: [256, 280], size: [448, 136] }),
    headingLb: text({
      ...look.section,
      text: '成就点数',
      at: [280, 304],
      when: { tabCtrl: { daily: { text: '今日活跃' } } },
    }),
    timeLb: text({ ...look.small, ...daily, at: [400, 306], size: [168, 28], align: 'right' }),
    dailyBar: use<UIBar>('Common/BarCom0', { ...daily, at: [280, 348], size: [288, 32] }),
    chest: use<GridComStatue>('Common/GridComStatue', { ...daily, at: [580, 288] }),
    levelBar: use<UIBar>('Common/BarCom0', { ...achievements, at: [280, 348], size: [288, 32] }),
    levelEff: use<SpineEffComp>('Common/SpineEffComp', {
      ...achievements,
      at: [636, 336],
      untouchable: true,
    }),
    levelBtn: use<ThingBtn>('Common/ThingBtn', { ...achievements, at: [592, 292], icon: 'items/chest-gold' }),
    passGroup: group(),
    passBtn: use<ThingBtn>('Common/ThingBtn', { at: [616, 128], icon: 'items/token', group: 'passGroup' }),
    passLb: text({
      ...look.onLight,
      fontSize: 20,
      at: [600, 212],
      size: [120, 28],
      align: 'center',
      group: 'passGroup',
    }),
    ...tabs(440, 'tabCtrl', { cjTab: '成就', dailyTab: '日常' }),
    list: list<Task>('Task/TaskItem', {
      left: 32,
      right: 32,
      top: 532,
      bottom: 128,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    categories: image('track', { ...achievements, left: 32, bottom: 36, size: [656, 80] }),
    growthTab: category('修行', 0),
    battleTab: category('征战', 1),
    lifeTab: category('历程', 2),
    allBtn: use<MainBtn>('Common/MainBtn', {
      ...daily,
      centerX: 0,
      bottom: 32,
      size: [320, 88],
      title: '一键领取',
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '任务' }),
    helpBtn: use('Common/HelpBtn', { right: 100, top: 28 }),
  },
});

/** Leads to where a task is done. */
export const GoBtn = layout({
  kind: 'button',
  size: [128, 72],
  pivot: [0.5, 0.5],
  children: {
    title: text({ ...look.tab, text: '前往', left: 12, centerY: 0 }),
    arrow: image('go', { right: 16, centerY: 0 }),
  },
});

/**
 * Dims what describes a claimed task to half, while the tick and its label, which do not spread
 * this, stay at full strength.
 */
const faded = { when: { stateCtrl: { claimed: { alpha: 0.5 } } } } as const;

/**
 * The first three pages stand in the order of `TaskState`, whose values are 0 to 2, so keep both
 * in step. The fourth, `waiting`, has no such value, and on it neither a button nor the tick
 * shows. The buttons and the tick share the right edge, each on a page of its own.
 */
export const TaskItem = layout({
  size: [656, 116],
  controllers: { stateCtrl: ['running', 'done', 'claimed', 'waiting'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { ...faded, at: [4, 2] }),
    contentLb: text({ ...look.section, ...faded, at: [128, 16] }),
    pointsLb: text({ ...look.small, ...faded, at: [352, 18], size: [120, 28], align: 'right' }),
    bar: use<UIBar>('Common/BarCom0', { ...faded, at: [128, 62], size: [344, 32] }),
    claimBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      top: 26,
      size: [136, 64],
      title: '领取',
      show: { stateCtrl: 'done' },
    }),
    goBtn: use('Task/GoBtn', { right: 20, top: 22, show: { stateCtrl: 'running' } }),
    tick: image('battle/tick', { right: 124, top: 40, size: [36, 36], show: { stateCtrl: 'claimed' } }),
    claimedLb: text({ ...look.section, text: '已领取', right: 28, top: 42, show: { stateCtrl: 'claimed' } }),
  },
});

/** Floats over everything for a moment. */
export const TaskCjTipsView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    paper: image('tips', { at: [80, 88], size: [560, 168] }),
    heading: text({ ...look.section, text: '成就达成', at: [112, 108] }),
    contentLb: text({ ...look.label, at: [232, 110], size: [376, 28] }),
    rewardList: { ...goods([112, 152], 3), untouchable: true },
    goBtn: use<ComBtn0>('Common/ComBtn0', { at: [456, 156], size: [152, 72], title: '前往' }),
  },
});
