import { image, layout, loader, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { INK, look } from '@/ui/look';
import type { IconBtn } from '../buttons/IconBtn';
import type { kongBtn } from '../buttons/kongBtn';
import type { HeadCom } from '../heads/HeadCom';
import type { VipBtn as VipButton } from './VipBtn';

export const VipBtn = layout({
  kind: 'button',
  size: [76, 36],
  pivot: [0.5, 0.5],
  reach: [88, 56],
  children: {
    face: image('badge', { fill: 0 }),
    word: text({ ...look.label, color: INK, text: 'VIP', at: [8, 4] }),
    title: text({ ...look.label, color: INK, at: [46, 4], size: [26, 28], align: 'center' }),
    redImg: image('dot', { right: -12, top: -12, hidden: true }),
  },
});

/** Who plays, and what the player can spend here. */
export const UITopItem = layout({
  size: [720, 112],
  children: {
    card: image('name', { at: [64, 24], size: [272, 80] }),
    head: use<HeadCom>('Common/HeadCom', { at: [16, 16] }),
    nameLb: text({ ...look.section, at: [124, 32], size: [128, 32] }),
    vipBtn: use<VipButton>('Common/VipBtn', { at: [252, 32] }),
    power: text({ ...look.small, text: '战力', at: [124, 66] }),
    powerLb: text({ ...look.section, at: [168, 64] }),
    jinHuaImg: loader({ at: [272, 68], size: [56, 32] }),
    ...row(
      { at: [352, 42], gap: 12 },
      { plate0: image('plate', { size: [170, 44] }), plate1: image('plate', { size: [170, 44] }) },
    ),
    moneyBt0: use<IconBtn>('Common/IconBtn', { at: [346, 28], scale: 0.6 }),
    moneyBt1: use<IconBtn>('Common/IconBtn', { at: [528, 28], scale: 0.6 }),
    moneyLb0: text({ ...look.onPicture, at: [404, 50], size: [80, 28] }),
    moneyLb1: text({ ...look.onPicture, at: [586, 50], size: [80, 28] }),
    plus0: image('plus', { at: [480, 36] }),
    plus1: image('plus', { at: [662, 36] }),
    imgBt0: use<kongBtn>('Common/kongBtn', { at: [352, 28], size: [170, 72] }),
    imgBt1: use<kongBtn>('Common/kongBtn', { at: [534, 28], size: [170, 72] }),
    redImg1: image('dot', { at: [684, 24], hidden: true }),
    gmBt: use<UIButton>('Common/ComBtn1', { title: 'GM', at: [436, 0], size: [80, 40], hidden: true }),
  },
});
