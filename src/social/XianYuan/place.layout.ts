/*
 * Lays out the scene where a player stands with his partner, or beside an empty place while he has
 * none. The view's own controller tells whether there is a bond and shows or hides what makes
 * sense only with one. Each person has two further controllers, one for whether somebody stands
 * there and one for whether he is online, so code has to set the view and both persons for the
 * picture to agree. The persons span 120 to 340 and 380 to 600, mirrored about the middle at 360,
 * where the knot hangs.
 */
import { group, image, layout, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXianYuanItem8 as Feature } from './ComXianYuanItem8';
import type { ComXianYuanItem9 as Member } from './ComXianYuanItem9';
import type { ComXianYuanItem15 as Ring } from './ComXianYuanItem15';

/**
 * Spread into the parts that need a partner: the thread, the knot and the buttons for attributes,
 * chat and parting. The wall has its button without this, so it can be reached in both states.
 */
const bonded = { show: { c1: 'bonded' } } as const;
/**
 * Used three times, the tree being larger than the row's own 216 by 244. Its parts are held by
 * insets from the edges, so at 280 by 372 the icon gets 240 by 268 instead of 176 by 140.
 */
const feature = 'XianYuan/ComXianYuanItem8';

/** Two on their bridge, and on the lake what they share. */
export const XianYuanView = layout({
  size: [720, 1280],
  controllers: { c1: ['alone', 'bonded'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      com_left: use<Member>('XianYuan/ComXianYuanItem9', { at: [120, 330] }),
      com_right: use<Member>('XianYuan/ComXianYuanItem9', { at: [380, 330] }),
      thread: image('pieces/thread', { at: [248, 540], ...bonded }),
      knot: image('items/knot', { at: [314, 556], size: [92, 92], ...bonded }),
      com_leftRing: use<Ring>('XianYuan/ComXianYuanItem15', { at: [16, 744] }),
      com_rightRing: use<Ring>('XianYuan/ComXianYuanItem15', { at: [592, 744] }),
      btn_task: use<Feature>(feature, {
        at: [28, 964],
        title: '任务',
        icon: 'items/scroll',
      }),
      btn_xuyuanshu: use<Feature>(feature, {
        at: [220, 852],
        size: [280, 372],
        title: '许愿树',
        icon: 'pieces/tree',
      }),
      btn_lizeng: use<Feature>(feature, {
        at: [476, 964],
        title: '礼赠',
        icon: 'items/giftbox',
      }),
    }),
    btn_qiang: use<IconBtn1>('Common/IconBtn1', { left: 12, top: 136, title: '仙缘墙', icon: 'bond-wall' }),
    btn_attr: use<IconBtn1>('Common/IconBtn1', {
      left: 12,
      top: 256,
      title: '属性',
      icon: 'function-details',
      ...bonded,
    }),
    btn_chat: use<IconBtn1>('Common/IconBtn1', {
      right: 12,
      top: 136,
      title: '私聊',
      icon: 'function-chat',
      ...bonded,
    }),
    btn_jieyuan: use<IconBtn1>('Common/IconBtn1', {
      right: 12,
      top: 256,
      title: '解缘',
      icon: 'player-part',
      ...bonded,
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
  },
});

/**
 * For the figure, the line that tells whether he is online, and the touch area that belongs to a
 * person. Plate and name go without it, because the name's default text is what an empty place
 * shows.
 */
const filled = { show: { c2: 'filled' } } as const;
/**
 * The disc and the mark don't carry this themselves; they belong to `seekGroup`, which does. Both
 * touch areas cover the same 180 by 420, and since `c2` shows one of them at a time, a tap reaches
 * the one that fits the state.
 */
const empty = { show: { c2: 'empty' } } as const;

/** One of both on the bridge, or the place that waits for somebody. */
export const ComXianYuanItem9 = layout({
  size: [220, 510],
  opaque: false,
  controllers: { c2: ['filled', 'empty'], line_c1: ['online', 'offline'] },
  children: {
    shade: image('bond-shade', { ...empty, at: [-62, 14], tint: '#33286f', alpha: 0.4 }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      ...filled,
      at: [110, 402],
      scale: 1.56,
      untouchable: true,
    }),
    plate: image('plate', { left: 8, right: 8, top: 418, size: [204, 44] }),
    txt_name: text({
      ...look.cream,
      fontSize: 26,
      bold: true,
      text: '虚位以待',
      left: 16,
      right: 16,
      top: 418,
      size: [188, 44],
      align: 'center',
      verticalAlign: 'middle',
    }),
    txt_line: text({
      ...look.onPicture,
      ...filled,
      fontSize: 24,
      text: '在线',
      color: '#7fff5d',
      left: -10,
      right: -10,
      top: 472,
      align: 'center',
      when: { line_c1: { offline: { color: look.onPicture.color } } },
    }),
    img_openplayer: use<kongBtn>('Common/kongBtn', { ...filled, at: [20, 40], size: [180, 420] }),
    seekGroup: group({ ...empty }),
    disc: image('disc', { at: [54, 190], size: [112, 112], group: 'seekGroup' }),
    mark: image('bond-seek', { at: [84, 220], group: 'seekGroup' }),
    img_touch: use<kongBtn>('Common/kongBtn', { ...empty, at: [20, 40], size: [180, 420] }),
  },
});

/** A partner's ring. */
export const ComXianYuanItem15 = layout({
  size: [112, 112],
  children: {
    left_jiezhi: use<GridCom>('Common/GridCom', { fill: 0 }),
    img_jiantou: image('gain', { right: 4, bottom: 4, size: [40, 40], hidden: true }),
    img_touch: use<kongBtn>('Common/kongBtn', { fill: 0 }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/** Something that both share, on a lotus. */
export const ComXianYuanItem8 = layout({
  kind: 'button',
  size: [216, 244],
  pivot: [0.5, 0.5],
  children: {
    stand: image('stand', { left: 0, right: 0, bottom: 42, size: [216, 96] }),
    icon: loader({ left: 20, right: 20, top: 0, bottom: 104 }),
    sign: image('tab', { left: 44, right: 44, bottom: 0, size: [128, 64] }),
    title: text({ ...look.sign, left: 44, right: 44, bottom: 4, size: [128, 56] }),
    img_red: image('dot', { right: 36, bottom: 44, hidden: true }),
  },
});
