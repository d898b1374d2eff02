/*
 * Lays out the top bar and its VIP button. The bar has a controller with two forms: 'all' shows
 * the player on the left and both currencies on the right, 'money' leaves just the currencies.
 * Children about the player spread `player`, and parts of the first currency take their place from
 * `first`. UITopItem reaches the children as fields of the same names, so renaming one here means
 * renaming it there.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { INK, look } from '@/ui/look';
import type { IconBtn } from '../buttons/IconBtn';
import type { kongBtn } from '../buttons/kongBtn';
import type { HeadCom } from '../heads/HeadCom';
import type { VipBtn as VipButton } from './VipBtn';

/**
 * The word is fixed, while title is the part that UITopItem fills with the level. The dot starts
 * hidden, and UITopItem hands it to ReddotMgr.
 */
export const VipBtn = layout({
  kind: 'button',
  size: [76, 36],
  pivot: [0.5, 0.5],
  reach: [88, 56],
  children: {
    face: image('badge', { fill: 0 }),
    word: text({ ...look.label, color: INK, text: 'VIP', at: [7, 4] }),
    title: text({ ...look.label, color: INK, at: [42, 4], size: [28, 28], align: 'center' }),
    redImg: image('dot', { right: -16, top: -16, hidden: true }),
  },
});

/**
 * Spread into a child, this shows it in the form 'all' alone. The room that becomes free is why
 * `first` moves its parts 336 to the left: plate0 goes from 352 to 16 and moneyLb0 from 404 to 68,
 * while the second currency stays put.
 */
const player = { show: { form: 'all' } } as const;
/** Without the player the first currency stands at the left edge. */
const first = (left: number, top: number) =>
  ({ at: [left, top], when: { form: { money: { at: [left - 336, top] } } } }) as const;

/** Who plays, and what the player can spend here; below the title of a place that alone. */
export const UITopItem = layout({
  size: [720, 112],
  controllers: { form: ['all', 'money'] },
  children: {
    card: image('name', { at: [64, 24], size: [272, 80], ...player }),
    head: use<HeadCom>('Common/HeadCom', { at: [16, 16], ...player }),
    nameLb: text({ ...look.section, at: [124, 32], size: [120, 32], ...player }),
    vipBtn: use<VipButton>('Common/VipBtn', { at: [252, 32], ...player }),
    power: text({ ...look.small, text: '战力', at: [124, 66], ...player }),
    powerLb: text({ ...look.section, at: [168, 64], size: [108, 32], ...player }),
    jinHuaImg: loader({ at: [272, 68], size: [56, 32], ...player }),
    plate0: image('plate', { ...first(352, 42), size: [170, 44] }),
    plate1: image('plate', { at: [534, 42], size: [170, 44] }),
    moneyBt0: use<IconBtn>('Common/IconBtn', { ...first(346, 28), scale: 0.6 }),
    moneyBt1: use<IconBtn>('Common/IconBtn', { at: [528, 28], scale: 0.6 }),
    moneyLb0: text({ ...look.onPicture, ...first(404, 50), size: [80, 28] }),
    moneyLb1: text({ ...look.onPicture, at: [586, 50], size: [80, 28] }),
    plus0: image('plus', first(480, 36)),
    plus1: image('plus', { at: [662, 36] }),
    imgBt0: use<kongBtn>('Common/kongBtn', { ...first(352, 28), size: [170, 72] }),
    imgBt1: use<kongBtn>('Common/kongBtn', { at: [534, 28], size: [170, 72] }),
    redImg1: image('dot', { at: [684, 24], hidden: true }),
    gmBt: use<UIButton>('Common/ComBtn1', {
      ...player,
      title: 'GM',
      at: [436, 0],
      size: [80, 40],
      hidden: true,
    }),
  },
});
