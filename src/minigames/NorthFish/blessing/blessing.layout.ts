/*
 * Lays out the blessing screen, its stars and threads, and the dialog for purchase rewards. The
 * seven points in STARS are the single source for the dipper: star() centres a bubble on a point,
 * and thread() computes a strip from one point to the next, so moving a point moves both. The c1
 * controller of the main screen switches between the six ordinary draws and the grand one, which
 * hides one button and shifts the other.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { PageController } from '@/layer/pages/PageController';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { NorthFishFeedRewardItem as Goal } from '../NorthFishFeedRewardItem';
import type { ComNorthFishtem10 as Star } from './ComNorthFishtem10';

/**
 * The view sets c1 on a thread to one of the two pages that StarThread declares below, dark or
 * lit.
 */
type Thread = UIComponent & { readonly c1: PageController };

/** The dipper on the side of the great fish, once more in the water below it. */
const STARS = [
  { x: 76, y: 566 },
  { x: 188, y: 618 },
  { x: 296, y: 686 },
  { x: 376, y: 782 },
  { x: 524, y: 828 },
  { x: 648, y: 740 },
  { x: 562, y: 604 },
] as const;

/**
 * A bubble measures 120 by 120, so taking 60 off puts its centre on the point: star 0 at (76, 566)
 * is placed at (16, 506). Its pivot is the centre as well, so the last star at scale 1.5 grows
 * evenly to 180 and stays on its point.
 */
const star = (place: keyof typeof STARS & number, scale = 1) => {
  const { x, y } = STARS[place] ?? STARS[0];
  return use<Star>('NorthFish/ComNorthFishtem10', { at: [x - 60, y - 60], scale });
};

/** From a star to the one after it. */
const thread = (place: number) => {
  // Cutting the list at place leaves the start and the end of the thread in front. Seven stars
  // make six threads, 0 to 5; a further one would have no next star and fall back to the first.
  const [from = STARS[0], to = STARS[0]] = STARS.slice(place);
  // Thread 0 runs from (76, 566) to (188, 618): 112 across and 52 down make a length of about
  // 123.5 and a turn of about 24.9 degrees.
  const [across, down] = [to.x - from.x, to.y - from.y];
  return use<Thread>('NorthFish/StarThread', {
    at: [from.x, from.y - 8],
    size: [Math.hypot(across, down), 16],
    rotation: (Math.atan2(down, across) * 180) / Math.PI,
  });
};

/** Six blessings, and then a grand one. */
export const NorthFishCiFuView = layout({
  size: [720, 1280],
  controllers: { c1: ['normal', 'grand'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [340, 586], scale: 1.12, untouchable: true }),
      thread0: thread(0),
      thread1: thread(1),
      thread2: thread(2),
      thread3: thread(3),
      thread4: thread(4),
      thread5: thread(5),
      com_item0: star(0),
      com_item1: star(1),
      com_item2: star(2),
      com_item3: star(3),
      com_item4: star(4),
      com_item5: star(5),
      com_item6: star(6, 1.5),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    btn_tianguancifu: use<IconBtn1>('Common/IconBtn1', {
      at: [624, 264],
      title: '天官赐福',
      icon: 'function-gifts',
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 904], size: [704, 240] }),
      leftLb: text({ ...look.section, at: [48, 944], when: { c1: { grand: { at: [300, 944] } } } }),
      tokenLb: text({ ...look.section, right: 48, top: 944, align: 'right' }),
      btn_lingqu: use<ComBtn0>('Common/ComBtn0', {
        title: '赐福',
        at: [36, 1012],
        size: [316, 96],
        show: { c1: 'normal' },
      }),
      btn_dajiang: use<ComBtn0>('Common/ComBtn0', {
        title: '领取大奖',
        at: [368, 1012],
        size: [316, 96],
        when: { c1: { grand: { at: [202, 1012] } } },
      }),
    }),
  },
});

/**
 * The pivot is the middle of the left edge, so a rotated thread turns about the star where it
 * starts. That is why thread() lifts it by 8, half its height. The images fill the component and
 * follow the length it is given.
 */
export const StarThread = layout({
  size: [96, 16],
  pivot: [0, 0.5],
  controllers: { c1: ['dark', 'lit'] },
  children: {
    dark: image('pieces/star-thread-off', { fill: 0, show: { c1: 'dark' } }),
    lit: image('pieces/star-thread', { fill: 0, show: { c1: 'lit' } }),
  },
});

/** A blessing in its bubble. */
export const ComNorthFishtem10 = layout({
  size: [120, 120],
  pivot: [0.5, 0.5],
  children: {
    bubble: image('pieces/bubble', { fill: 0 }),
    com_reward: use<GridComStatue>('Common/GridComStatue', { at: [4, 4], scale: 76 / 112 }),
  },
});

/** Who brings the blessings for purchases stands behind the paper. */
export const NorthFishTianGuanCifuView = layout({
  size: [720, 1056],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], untouchable: true }),
    giver: loader({ at: [150, 12], size: [420, 560], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 344, bottom: 0, title: '天官赐福' }),
    list: list<Goal>('NorthFish/NorthFishFeedRewardItem', {
      at: [32, 440],
      size: [656, 576],
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
  },
});
