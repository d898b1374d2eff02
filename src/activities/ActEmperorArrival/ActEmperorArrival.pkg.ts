/*
 * Describes the event's screen and one row of its task list as plain data. The component classes
 * take their types from these layouts, and the names of children and controllers become their
 * members, so renaming one here means renaming it there. Widgets are named by path, and their
 * classes are imported as types only; this also keeps the mutual import between the row's class
 * and its layout out of the running program.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { StarComp } from '@/ui/widgets/heads/StarComp';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods, line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ActEmperorArrivalItem as Task } from './ActEmperorArrivalItem';

/**
 * The task list is measured for five rows: 5 × 110 and four gaps of 8 make 582 of its 584. The
 * stars, 250 wide at scale 1.6, cover 400 from 160 on, so their middle is at 360 like that of the
 * pet.
 */
export const ActEmperorArrivalView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    festival: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 232 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 584], scale: 0.95, untouchable: true }),
      videoBtn: use<IconBtn1>('Common/IconBtn1', { at: [24, 300], title: '录像', icon: 'function-replay' }),
      infoBtn: use<IconBtn1>('Common/IconBtn1', { at: [24, 420], title: '详情', icon: 'function-details' }),
      grid: use<GridComStatue>('Common/GridComStatue', { at: [588, 388] }),
      prizeLb: text({ ...look.onPicture, text: '大奖', at: [588, 504], size: [112, 28], align: 'center' }),
      starList: list<StarComp>('Common/StarComp', {
        at: [160, 584],
        size: [250, 24],
        scale: 1.6,
        rows: 'across',
        align: 'middle',
        selection: 'none',
        opaque: false,
      }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 200 }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 640], size: [704, 632] }),
      list: list<Task>('ActEmperorArrival/ActEmperorArrivalItem', {
        at: [32, 664],
        size: [656, 584],
        rows: 'down',
        gap: 8,
        selection: 'none',
      }),
    }),
    baseBg: use('Common/FrameCom3', { top: 84, title: '帝君降临' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The row's class sets the page by the number of the task's state, so the first three pages must
 * stay in the order of TaskState. The page "waiting" is chosen by name; none of the three buttons
 * shows on it.
 */
export const ActEmperorArrivalItem = layout({
  size: [656, 110],
  controllers: { stateCtrl: ['running', 'done', 'claimed', 'waiting'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, at: [20, 14], size: [216, 32] }),
    bar: use<UIBar>('Common/BarCom0', { at: [20, 60], size: [208, 32] }),
    rewardList: goods([244, 16], 3),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前往', show: { stateCtrl: 'running' } }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领取', show: { stateCtrl: 'done' } }),
    claimedBtn: use<ComBtn1>('Common/ComBtn1', {
      ...line.action,
      title: '已领取',
      greyed: true,
      show: { stateCtrl: 'claimed' },
    }),
  },
});
