/*
 * Lays out the screen of the seven-day event and the rows that its lists repeat: a tab for a day
 * and a row for a target or a gift. The screen names its rows by package path, such as
 * 'KaiFuQingDian/SevenTab', and the type parameter of a list ties it to the class behind the row.
 * What a row shows hangs on its controllers: once their pages are set, the show and when entries
 * switch pictures, texts and buttons. The prize row is borrowed from the shared item layouts under
 * a second name.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods, line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { SevenDayItem as Target } from './SevenDayItem';
import type { SevenDayReward as Prize } from './SevenDayReward';
import type { SevenTab as Day } from './SevenTab';

export { Milestone as SevenDayReward } from '@/ui/widgets/items/items.layout';

/**
 * The sizes fit each other: seven tabs of 92 fill the 644 of dayList exactly, and the 436 of list
 * hold four rows of 104 with three gaps of 4, which makes 428. Whoever changes the size of
 * SevenTab or SevenDayItem has to go over these boxes too.
 */
export const SevenDayView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    festival: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 104 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [372, 470], scale: 0.92, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [264, 44] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 500], size: [704, 668] }),
      pointsImg: loader({ at: [44, 520], size: [60, 60] }),
      pointsLb: text({ ...look.itemName, at: [26, 580], size: [96, 36], align: 'center' }),
      bar: use<UIBar>('Common/PlainBar', { at: [112, 546], size: [536, 32] }),
      prizeList: list<Prize>('KaiFuQingDian/SevenDayReward', {
        at: [162, 524],
        size: [532, 108],
        rows: 'across',
        gap: 36,
        selection: 'none',
        opaque: false,
      }),
      channel: image('track', { at: [32, 632], size: [656, 76] }),
      dayList: list<Day>('KaiFuQingDian/SevenTab', { at: [38, 632], size: [644, 76], rows: 'across' }),
      list: list<Target>('KaiFuQingDian/SevenDayItem', {
        at: [32, 712],
        size: [656, 436],
        rows: 'down',
        gap: 4,
        padding: [0, 4],
        virtual: true,
        selection: 'none',
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
  },
});

/** A day of the week; those to come carry a lock. */
export const SevenTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [92, 76],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], stateCtrl: ['locked', 'open'] },
  children: {
    slip: image('tab', { left: 2, right: 2, top: 6, bottom: 6, show: { selected: 'yes' } }),
    title: text({
      ...look.section,
      color: CREAM,
      fill: 0,
      align: 'center',
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } }, stateCtrl: { locked: { alpha: 0.55 } } },
    }),
    lock: image('beings/lock', { right: 2, top: 4, size: [20, 24], show: { stateCtrl: 'locked' } }),
    redImg: image('dot', { right: -2, top: -4, hidden: true }),
  },
});

/**
 * Half a condition: spread into show together with a page of c1, it asks for both at once. The
 * const assertion keeps 'task' from widening to string.
 */
const target = { typeCtrl: 'task' } as const;
const gift = { typeCtrl: 'gift' } as const;

/**
 * goBtn, claimBtn and buyBtn share the place of line.action, so their conditions must stay
 * exclusive: a task shows goBtn while running and claimBtn once done, a gift shows buyBtn while
 * running. At claimed all three give way to overLb, whose text changes to 已购买 for a gift. In the
 * same way bar and limitLb overlap at the left, one for tasks and one for gifts.
 */
export const SevenDayItem = layout({
  size: [656, 104],
  controllers: { typeCtrl: ['gift', 'task'], c1: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, at: [20, 12], size: [216, 32] }),
    bar: use<UIBar>('Common/BarCom0', { at: [20, 56], size: [204, 32], show: target }),
    limitLb: text({ ...look.body, markup: true, fontSize: 22, at: [20, 54], size: [204, 34], show: gift }),
    rewardList: goods([240, 14], 3),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...line.action, show: { ...target, c1: 'running' } }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', {
      ...line.action,
      title: '领 取',
      show: { ...target, c1: 'done' },
    }),
    buyBtn: use<ComCostBtn1>('Common/ComCostBtn1', { ...line.action, show: { ...gift, c1: 'running' } }),
    overLb: text({
      ...line.claimed,
      show: { c1: 'claimed' },
      when: { typeCtrl: { gift: { text: '已购买' } } },
    }),
  },
});
