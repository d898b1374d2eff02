/*
 * Lays out the page on which immortals are searched for, the misty gate and the button for
 * visiting true immortals. The page's controller c1 runs through three pages: idle before a
 * search, pending while a proposal waits for an answer, and over once the meeting has ended. The
 * fragments below are spread into the children and tie them to those pages. The gate has a
 * controller of its own, mist, so the mist can still be closed after c1 has moved on. Nothing here
 * switches a controller; that is left to the code that uses the layouts.
 */
import { drawing, foot, group, image, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { ComPengLaiGeItem11 as Visits } from './ComPengLaiGeItem11';
import type { ImmortalGate as Gate } from './ImmortalGate';

/**
 * For what belongs to the wait before a search, such as the clouds, the count of searches left and
 * the search button.
 */
const idle = { show: { c1: 'idle' } } as const;
/**
 * Two pages in the list mean that either will do, so the panel, text and reward stay in place when
 * an answer turns pending into over.
 */
const met = { group: 'grop_1', show: { c1: ['pending', 'over'] } } as const;
/**
 * A child that sets its own show after this spread replaces the whole of it. That is why cost_1
 * names c1 again beside c2.
 */
const pending = { group: 'grop_1', show: { c1: 'pending' } } as const;
/**
 * Its two buttons take the same places as the pending ones, so the two must not share a page.
 */
const over = { group: 'grop_1', show: { c1: 'over' } } as const;
/**
 * Shows on the same pages as met but in a group of its own, so the figure and its sun can be
 * handled apart from the panel.
 */
const figure = { group: 'grop_model', show: { c1: ['pending', 'over'] }, untouchable: true } as const;

/**
 * Gives one of two buttons side by side: from x 36 the first reaches 352, the second runs from 368
 * to 684, which leaves 36 at both edges of the 720.
 */
const choice = (x: number) => ({ at: [x, 1036], size: [316, 80] }) as const;
/**
 * A side of -1 mirrors the picture. The pivot in the middle keeps the mirrored cloud on its spot
 * instead of flipping it over its left edge.
 */
const cloud = (x: number, y: number, side: 1 | -1 = 1) =>
  image('places/cloud', { ...idle, at: [x, y], pivot: [0.5, 0.5], scale: [side, 1], untouchable: true });

/** A gate full of mist, out of which immortals step. */
export const PengLaiGeXunXianView = layout({
  size: [720, 1280],
  controllers: { c1: ['idle', 'pending', 'over'], c2: ['priced', 'free'] },
  children: {
    ...foot({
      baseBg: loader({ at: [0, -140], size: [720, 1560], endless: true }),
      gate: use<Gate>('PengLaiGe/ImmortalGate', { at: [124, 256], untouchable: true }),
      cloud0: cloud(112, 628),
      cloud1: cloud(360, 628, -1),
      cloud2: cloud(230, 656),
      grop_1: group(),
      grop_model: group(),
      sun: use('Common/Sun', { ...figure, at: [150, 282], scale: 1.12 }),
      spineComp: use<SpineCom>('Common/SpineCom', { ...figure, at: [360, 800] }),
      com_zhenxian: use<Visits>('PengLaiGe/ComPengLaiGeItem11', { at: [16, 240] }),
      btn_zhanlin: use<IconBtn1>('Common/IconBtn1', {
        at: [616, 240],
        title: '战令',
        icon: 'function-records',
      }),
      txt_reminCount: use<UILabel>('Common/TextPlate', { ...idle, at: [232, 908], size: [256, 44] }),
      addBtn: use<UIButton>('Common/PlusBtn', { ...idle, at: [464, 902] }),
      txt_countdown: text({
        ...look.onPicture,
        ...idle,
        markup: true,
        at: [60, 964],
        size: [600, 30],
        align: 'center',
      }),
      btn_xunxian: use<MainBtn>('Common/MainBtn', {
        ...idle,
        at: [180, 1020],
        size: [360, 100],
        title: '寻仙',
      }),
      panel: use('Common/Panel', { ...met, at: [8, 768], size: [704, 376] }),
      img_pj: loader({ ...met, at: [32, 732], size: [112, 80] }),
      txt_desc: text({
        ...look.body,
        ...met,
        markup: true,
        fontSize: 26,
        lineHeight: 40,
        at: [40, 820],
        size: [496, 136],
      }),
      com_reward: use<GridCom>('Common/GridCom', { ...met, at: [564, 812] }),
      cost_1: use<CostLb>('Common/CostLb', {
        ...pending,
        at: [100, 976],
        size: [188, 44],
        show: { c1: 'pending', c2: 'priced' },
      }),
      txt_xunxiancount: use<UILabel>('Common/TextPlate', { ...met, at: [418, 976], size: [216, 44] }),
      btn_boyibo: use<ComBtn0>('Common/ComBtn0', { ...pending, ...choice(36) }),
      btn_jianhaojiushou: use<ComBtn1>('Common/ComBtn1', { ...pending, ...choice(368) }),
      btn_fanhui: use<ComBtn1>('Common/ComBtn1', { ...over, ...choice(36), title: '返回' }),
      btn_jixuxunxian: use<ComBtn0>('Common/ComBtn0', { ...over, ...choice(368), title: '继续寻仙' }),
    }),
  },
});

/** The round opening of the gate. */
export const ImmortalGate = layout({
  size: [472, 472],
  opaque: false,
  controllers: { mist: ['closed', 'open'] },
  mask: 'hole',
  children: {
    hole: drawing({ fill: 0, shape: 'ellipse' }),
    left: image('pieces/seek-mist', { at: [0, 0], show: { mist: 'closed' } }),
    right: image('pieces/seek-mist', {
      at: [236, 0],
      pivot: [0.5, 0.5],
      scale: [-1, 1],
      show: { mist: 'closed' },
    }),
    who: loader({ at: [46, 20], size: [380, 507], tint: '#1d6a57', alpha: 0.3, show: { mist: 'closed' } }),
    com_texiao: use<SpineEffComp>('Common/SpineEffComp', { at: [236, 236] }),
  },
});

/** True immortals who wait to be let in. */
export const ComPengLaiGeItem11 = layout({
  kind: 'button',
  size: [88, 112],
  pivot: [0.5, 0.5],
  controllers: { c1: ['none', 'some'] },
  children: {
    disc: image('disc', { at: [0, 0], size: [88, 88] }),
    icon: image('items/invitation', { at: [16, 14], size: [56, 56] }),
    caption: text({
      ...look.onPicture,
      fontSize: 20,
      text: '真仙来访',
      align: 'center',
      left: -12,
      right: -12,
      bottom: 0,
      size: [112, 28],
    }),
    badge: image('disc-dark', { at: [60, -10], size: [40, 40], show: { c1: 'some' } }),
    txt_num: text({
      ...look.cream,
      fontSize: 22,
      bold: true,
      at: [60, -7],
      size: [40, 34],
      align: 'center',
      show: { c1: 'some' },
    }),
  },
});
