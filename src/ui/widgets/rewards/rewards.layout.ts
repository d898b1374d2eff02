/*
 * Lays out the reward pop-up and the header that it shares with other successes. The header is 548
 * high and the paper starts at 524, so they overlap a little, and the list begins below both at
 * 600. ViewReward sets the height anew from the list, and the paper follows because it is tied to
 * the bottom.
 */
import { image, layout, list, loader, use } from '@/layer/layout';
import type { UIObject } from '@/layer/tree/UIObject';
import { closeHint } from '../parts';
import type { SpineCom } from '../spine/SpineCom';
import type { SpineEffComp } from '../spine/SpineEffComp';
import type { RewardComp as RewardHeader } from './RewardComp';

/**
 * The first step names only its start and the second only its end, so the peak between them is the
 * spark's own scale, such as 2 for b. One round takes 1.4 seconds after the wait; the different
 * waits keep the four from flashing together.
 */
const twinkle = (wait: number) => [
  { wait, seconds: 0.6, from: { alpha: 0, scale: 0.4 } },
  { seconds: 0.8, to: { alpha: 0, scale: 0.4 } },
];
const spark = { pivot: [0.5, 0.5], alpha: 1 } as const;

/** Sparks around the header. */
export const com_xingxing = layout({
  size: [560, 320],
  children: {
    a: image('places/firefly', { ...spark, at: [60, 80], scale: 1.6 }),
    b: image('places/firefly', { ...spark, at: [470, 40], scale: 2 }),
    c: image('places/firefly', { ...spark, at: [20, 220], scale: 1.2 }),
    d: image('places/firefly', { ...spark, at: [500, 200], scale: 1.5 }),
  },
  transitions: {
    twinkle: { auto: true, moves: { a: twinkle(0), b: twinkle(0.5), c: twinkle(0.9), d: twinkle(1.3) } },
  },
});

/**
 * The effects behind and before the dancer share its point, 360, 360, so that they line up;
 * RewardComp shifts the front one where needed.
 */
const effect = (x: number, y: number) =>
  use<SpineEffComp>('Common/SpineEffComp', { at: [x, y], untouchable: true });

/** The header of pop-ups that tell of a success: someone dances before a halo, above what has come about. */
export const RewardComp = layout({
  size: [720, 548],
  children: {
    com_xuanzhuan: effect(360, 260),
    com_xingxing: use('Reward/com_xingxing', { at: [80, 20] }),
    behindComp: effect(360, 360),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 360], untouchable: true }),
    beforeComp: effect(360, 360),
    banner: image('battle/win', { at: [0, 284] }),
    titleImg: loader({ at: [180, 378], size: [360, 100], fit: 'none' }),
  },
});

/**
 * It isn't opaque, so a tap beside the dancer passes through and can close it. GridCom is only the
 * default cell: ViewReward chooses one for each row.
 */
export const ViewReward = layout({
  size: [720, 900],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 524, bottom: 0 }),
    list: list<UIObject>('Common/GridCom', {
      at: [80, 600],
      size: [560, 232],
      virtual: true,
      rows: 'grid',
      align: 'middle',
      gap: [0, 4],
      selection: 'none',
    }),
    comp: use<RewardHeader>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});
