/*
 * Lays out the hub of the score game and the reward boxes it shows. The view has three parts:
 * buttons at the top, the beast with its bait in the middle, and at the foot the scores, the bar
 * and the buttons that lead on. The parts in `middle` and `foot` are spread into one list of
 * children, so their names must differ across the whole view. A box has a single controller for
 * its state, which decides on halo, dot, tick and the paler icon together. Both transitions start
 * by themselves; the three baits set out 1.1 seconds after one another.
 */
import { foot, image, layout, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { FaxiangGameBoxItem as Box } from './FaxiangGameBoxItem';
import type { FaxiangModelwarRole2 as Piece } from './FaxiangModelwarRole2';

/**
 * The bar, the score on it and the boxes take their places from here, so they move together. The
 * height is separate: a box at 796 has its icon end at 876, just over the bar's top at 872, and
 * its score begin at 908, below the bar's end at 904.
 */
const BAR = { left: 40, width: 600 };
/**
 * A share is 600 / 5 = 120. Box 1 has its middle at 40 + 120 = 160 and so its left edge at 116, 44
 * being half its width; box 5 has its middle at 640, the end of the bar. The boxes are listed one
 * by one below, so another number here needs another list there.
 */
const BOXES = 5;

/** Each at its share of the bar. */
const box = (place: number, icon: string) =>
  use<Box>('Faxiang/FaxiangGameBoxItem', { at: [BAR.left + (BAR.width / BOXES) * place - 44, 796], icon });
/**
 * Two columns use it, 48 to 348 and 372 to 672. It sets a height of 72, so a heading that wants 32
 * has to give its size after the spread.
 */
const fact = (x: number, top: number) => ({ at: [x, top], size: [300, 72], align: 'center' }) as const;
/**
 * Mere decoration: untouchable, so a bait flying over something else doesn't take its touches.
 */
const bait = (at: Pair, scale: number) =>
  use<Piece>('Faxiang/FaxiangModelwarRole2', { at, scale, untouchable: true });
/** Flies to the mouth and is gone. */
const eaten = (wait: number, x: number, y: number) => [
  { wait, seconds: 0.5, from: { alpha: 0, scale: 0.6 } },
  { wait: 2, seconds: 0.8, to: { x, y, scale: 0.3, alpha: 0 }, ease: 'sineOut' as const },
];

/** Today's score, its boxes on one bar, and below them the way into a round. */
export const FaxiangGameView = layout({
  size: [720, 1280],
  children: {
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
    chongzhiBtn: use<UIButton>('Common/ThingBtn', {
      at: [616, 144],
      title: '重置礼包',
      icon: 'items/giftbox',
    }),
    ...middle({
      stand: image('stand', { at: [110, 472] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [390, 550], scale: 1.12, untouchable: true }),
      bait1: bait([150, 132], 0.72),
      bait2: bait([44, 190], 0.88),
      bait3: bait([44, 312], 1),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 656], size: [704, 508] }),
      dayLb: text({ ...look.section, text: '今日积分', ...fact(48, 684), size: [300, 32] }),
      dayScoreLb: text({ ...look.itemName, fontSize: 60, lineHeight: 68, ...fact(48, 714) }),
      bestLb: text({ ...look.section, text: '最高纪录', ...fact(372, 684), size: [300, 32] }),
      maxScoreLb: text({ ...look.itemName, fontSize: 40, lineHeight: 68, ...fact(372, 714) }),
      bar: use<UIBar>('Common/PlainBar', { at: [BAR.left, 872], size: [BAR.width, 32] }),
      curScoreLb: text({ ...look.onBar, align: 'left', at: [BAR.left + 18, 873], size: [160, 30] }),
      box1: box(1, 'items/chest-wood'),
      box2: box(2, 'items/chest-wood'),
      box3: box(3, 'items/chest-silver'),
      box4: box(4, 'items/chest-silver'),
      box5: box(5, 'items/chest-gold'),
      nextLb: text({ ...look.body, at: [40, 940], size: [640, 34], align: 'center' }),
      skipBtn: use<UIButton>('Common/CheckBox', { at: [274, 980], title: '跳过斗法' }),
      taskBtn: use<IconBtn1>('Common/IconBtn1', { at: [100, 1036], title: '任务', icon: 'function-records' }),
      startGameBtn: use<MainBtn>('Common/MainBtn', { at: [230, 1040], size: [260, 88], title: '开始' }),
      zlBtn: use<IconBtn1>('Common/IconBtn1', { at: [532, 1036], title: '战令', icon: 'function-pass' }),
    }),
  },
  transitions: {
    feeding: {
      auto: true,
      moves: { bait1: eaten(0, 80, 200), bait2: eaten(1.1, 180, 150), bait3: eaten(2.2, 160, 30) },
    },
  },
});

/** The halo of one that can be opened turns. */
export const FaxiangGameBoxItem = layout({
  kind: 'button',
  size: [88, 140],
  pivot: [0.5, 0.5],
  controllers: { c1: ['locked', 'ready', 'claimed'] },
  children: {
    halo: image('halo', { at: [-22, -26], size: [132, 132], pivot: [0.5, 0.5], show: { c1: 'ready' } }),
    icon: loader({ at: [6, 4], size: [76, 76], when: { c1: { claimed: { alpha: 0.45 } } } }),
    tick: image('battle/tick', { at: [22, 24], size: [44, 44], show: { c1: 'claimed' } }),
    dot: image('dot', { at: [66, -2], show: { c1: 'ready' } }),
    scoreLb: text({ ...look.section, fontSize: 22, at: [0, 112], size: [88, 28], align: 'center' }),
  },
  transitions: {
    turn: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 30 } } },
  },
});
