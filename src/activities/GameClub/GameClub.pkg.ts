/*
 * Lays out the club's screens: the frame with its tabs, the page of club tasks, the page of shares
 * with the wheel, and the small parts they repeat. Both kinds of task row grow from one set of
 * parts and differ in a single button. The wheel's slots are placed by calculation, so that the
 * arrow can point at them by angle alone.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods, line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { GameClubCircleItem as CircleTask } from './GameClubCircleItem';
import type { GameClubDrawCom as Slot } from './GameClubDrawCom';
import type { GameClubShareItem as ShareTask } from './GameClubShareItem';

export const GameClubEntry = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['circle', 'share'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '游戏圈' }),
  },
});

/**
 * The button into the club starts hidden; the view shows it once the platform has made its own,
 * and takes that one's place and size from it.
 */
export const GameClubCircleView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 172 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 520], scale: [-0.8, 0.8], untouchable: true }),
    }),
    btnClub: use<ComBtn1>('Common/ComBtn1', {
      at: [500, 440],
      size: [196, 72],
      title: '进入游戏圈',
      hidden: true,
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 548], size: [704, 616] }),
      list: list<CircleTask>('GameClub/GameClubCircleItem', { ...rows, at: [32, 568], size: [656, 576] }),
    }),
  },
});

/**
 * The three pages of c1 exclude each other: a running task shows the button that leads on, a done
 * one the claim button, a claimed one the closing label.
 */
const task = {
  size: [656, 136],
  controllers: { c1: ['running', 'done', 'claimed'] },
} as const;

const taskParts = {
  paper: image('row', { fill: 0 }),
  flagLb: text({ ...look.label, right: 20, top: 10, size: [136, 28], align: 'center' }),
  desLb: text({ ...look.section, markup: true, at: [24, 12] }),
  rewardList: goods([24, 48], 4),
  getBtn: use<ComBtn0>('Common/ComBtn0', {
    ...line.action,
    centerY: 14,
    title: '领取',
    show: { c1: 'done' },
  }),
  overLb: text({ ...line.claimed, centerY: 14, show: { c1: 'claimed' } }),
} as const;

/**
 * Shown only while the task runs. The rows give it different names, goBtn and shareBtn, because
 * their classes treat it differently.
 */
const go = (title: string) =>
  use<ComBtn1>('Common/ComBtn1', { ...line.action, centerY: 14, title, show: { c1: 'running' } });

export const GameClubCircleItem = layout({ ...task, children: { ...taskParts, goBtn: go('未完成') } });
export const GameClubShareItem = layout({ ...task, children: { ...taskParts, shareBtn: go('分享') } });

/**
 * Centre of the wheel, shared by slots and arrow; the halo, 520 wide from x 100 and y 164, has the
 * same centre.
 */
const MIDDLE = [360, 424] as const;
const RADIUS = 178;

/** The prizes lie round the arrow, clockwise from the top. */
const slot = (index: number) => {
  // Eight slots share the circle, so each lies 45 degrees on from the last.
  const angle = (index * Math.PI) / 4;
  // Sine goes to x and minus cosine to y, as y grows downwards; thus index 0 is at the top and 2
  // at the right. For index 2 the centre is (538, 424).
  const [x, y] = [MIDDLE[0] + RADIUS * Math.sin(angle), MIDDLE[1] - RADIUS * Math.cos(angle)];
  // A slot is 88 wide, so 44 leads from its centre to its corner: index 2 is placed at [494, 380].
  return use<Slot>('GameClub/GameClubDrawCom', { at: [Math.round(x - 44), Math.round(y - 44)] });
};

/**
 * The number in draw_0 to draw_7 is the slot's index on the wheel, the same one the server sends
 * and the prize list is ordered by. Changing the order here would make the arrow stop at the wrong
 * prize.
 */
export const GameClubShareView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [100, 164], size: [520, 520] }),
      draw_0: slot(0),
      draw_1: slot(1),
      draw_2: slot(2),
      draw_3: slot(3),
      draw_4: slot(4),
      draw_5: slot(5),
      draw_6: slot(6),
      draw_7: slot(7),
      arrow: use<UIButton>('GameClub/Arrow', { at: [MIDDLE[0] - 48, MIDDLE[1] - 48] }),
    }),
    ...foot({
      drawBtn: use<ComBtn0>('Common/ComBtn0', { at: [260, 668], size: [200, 76], title: '抽奖' }),
      ticketImg: loader({ at: [476, 682], size: [48, 48] }),
      ticketLb: text({ ...look.onPicture, at: [530, 692] }),
      panel: use('Common/Panel', { at: [8, 756], size: [704, 408] }),
      list: list<ShareTask>('GameClub/GameClubShareItem', { ...rows, at: [32, 776], size: [656, 368] }),
    }),
  },
});

/** Turns in the middle of the wheel. */
export const Arrow = layout({
  kind: 'button',
  size: [96, 96],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { fill: 0 }),
    tip: image('go', { at: [33, -34], size: [30, 42], rotation: -90, pivot: [0.5, 0.5] }),
  },
});

/** A prize of the wheel. */
export const GameClubDrawCom = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  controllers: { c1: ['open', 'won'] },
  children: {
    disc: image('disc-plain', { fill: 0 }),
    iconImg: loader({ at: [18, 12], size: [52, 52], when: { c1: { won: { alpha: 0.4 } } } }),
    countLb: text({ ...look.onPicture, fontSize: 18, at: [0, 60], size: [88, 26], align: 'center' }),
    tick: image('battle/tick', { at: [22, 20], size: [44, 44], show: { c1: 'won' } }),
  },
});
