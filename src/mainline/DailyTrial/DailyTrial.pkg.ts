/*
 * Describes the page of the daily trials and its parts as plain layout data. DailyTrialView places
 * a row of further rewards above a progress bar, and below it a scrolling list of difficulties
 * with the buttons for sweeping and fighting. It refers to the other layouts by path, such as
 * 'DailyTrial/DailyTrialItem', so an export and the paths that name it must change together. The
 * controllers called c1 switch what depends on the state of a line or a row.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { DailyTrialItem as Difficulty } from './DailyTrialItem';
import type { DailyTrialNodeReward as Node } from './DailyTrialNodeReward';

/**
 * The x is the left edge of a cell 76 wide, chosen so that its middle stands over its step on the
 * bar. The bar starts at 40, is 640 wide and counts to 10, so step 2 lies at 40 + 2 * 64 = 168,
 * which is 130 + 38.
 */
const node = (x: number) => use<Node>('DailyTrial/DailyTrialNodeReward', { at: [x, 432] });
/**
 * Centred under the same step as the reward: 104 + 128 / 2 is 168 again. If the bar moves or its
 * max changes, both rows of x values have to follow.
 */
const nodeName = (x: number) => text({ ...look.label, at: [x, 544], size: [128, 28], align: 'center' });
/**
 * Shared style for the count beside timesLb, larger than the label's 22.
 */
const number = { ...look.section, fontSize: 26 } as const;

/**
 * When c1 is 'cleared' there is nothing left to fight: challengeBtn is shown in the other two
 * states only, and saoDangBtn moves from 264 to 488 into its place. Both buttons then end at the
 * same right edge, 488 + 200 = 480 + 208 = 688, which is also where the list ends.
 */
export const DailyTrialView = layout({
  size: [720, 1280],
  controllers: { c1: ['cleared', 'begun', 'new'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '每日试炼' }),
    helpBtn: use<IconBtn1>('Common/IconBtn1', { at: [16, 36], title: '规则', icon: 'function-guide' }),
    tqBt: use<IconBtn1>('Common/IconBtn1', { at: [16, 152], title: '每日特权', icon: 'function-privilege' }),
    ...middle({ trialIcon: loader({ at: [120, 104], size: [480, 300] }) }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 412], size: [704, 752] }),
      bar: use<UIBar>('Common/PlainBar', { at: [40, 512], size: [640, 28], max: 10 }),
      reward2: node(130),
      reward4: node(258),
      reward6: node(386),
      reward8: node(514),
      nodeLb1: nodeName(104),
      nodeLb2: nodeName(232),
      nodeLb3: nodeName(360),
      nodeLb4: nodeName(488),
      list: list<Difficulty>('DailyTrial/DailyTrialItem', {
        at: [32, 580],
        size: [656, 456],
        rows: 'down',
        gap: 12,
        padding: [0, 4],
        virtual: true,
        selection: 'none',
      }),
      timesLb: text({ ...look.body, fontSize: 22, at: [32, 1086] }),
      numLb: text({ ...number, at: [188, 1084] }),
      saoDangBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [264, 1060],
        size: [200, 80],
        title: '一键扫荡',
        when: { c1: { cleared: { at: [488, 1060] } } },
      }),
      challengeBtn: use<MainBtn>('Common/MainBtn', {
        at: [480, 1060],
        size: [208, 80],
        title: '挑战',
        show: { c1: ['begun', 'new'] },
      }),
    }),
  },
});

/**
 * One row of the list, as wide as the list itself. The figure and its stand share the middle x =
 * 90, which is 12 + 156 / 2. The box of the rewards runs from 184 to 544 and so overlaps both
 * buttons, which come later among the children.
 */
export const DailyTrialItem = layout({
  size: [656, 140],
  controllers: { c1: ['cleared', 'next', 'locked'] },
  children: {
    paper: image('row', { fill: 0 }),
    bg: loader({ at: [12, 72], size: [156, 66] }),
    role: use<UIRoleSpine>('Common/UIRoleSpine', { at: [90, 102], scale: 0.72, untouchable: true }),
    titleLb: text({ ...look.section, fontSize: 26, lineHeight: 34, at: [184, 6] }),
    plate: image('plate', { right: 16, top: 10, size: [216, 36] }),
    zhanliLb: text({
      ...look.cream,
      fontSize: 20,
      lineHeight: 32,
      right: 24,
      top: 11,
      size: [200, 32],
      align: 'center',
    }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [184, 46],
      size: [360, 112],
      rows: 'across',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    videoBtn: use<UIButton>('DailyTrial/FilmBtn', { at: [392, 64] }),
    saoBtn: use<ComCostBtn2>('Common/ComCostBtn2', { at: [460, 60], size: [180, 66] }),
  },
});

/** Shows how others have done it. */
export const FilmBtn = layout({
  kind: 'button',
  size: [56, 56],
  pivot: [0.5, 0.5],
  reach: [64, 72],
  children: {
    disc: image('disc-dark', { fill: 0 }),
    mark: image('function-replay', { centerX: 2, centerY: 0, size: [30, 30] }),
  },
});

/** A further reward, on the bar. */
export const DailyTrialNodeReward = layout({
  size: [76, 76],
  children: {
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [0, 0],
      size: [112, 112],
      scale: 76 / 112,
      rows: 'across',
      selection: 'none',
      opaque: false,
    }),
  },
});
