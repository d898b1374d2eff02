/*
 * Lays out the window of the player's team and the cards in it. A seat is a fixed frame and its
 * card a child at its origin, so a drag can move the card while the seat keeps its place. The
 * window's c1 tells whether the viewer leads the team, while a card's controllers describe who
 * sits on it. Without the challenge button a member gets a wider leave button, centred by 176 +
 * 320 + 176 = 672.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { powerLine } from '@/ui/widgets/parts/powerLine';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXianMoZhiZhan9 as Card } from './ComXianMoZhiZhan9';
import type { ComXianMoZhiZhanItem1 as Seat } from './ComXianMoZhiZhanItem1';

/**
 * Seats are 148 wide and 160 apart, so 12 stay free between them, and the row from 102 to 570 is
 * centred in 672.
 */
const seat = (left: number) => use<Seat>('XianMoZhiZhan/ComXianMoZhiZhanItem1', { at: [left, 564] });
const captain = { show: { c1: 'captain' } } as const;

/** The player's own team. Where its cards may fall is fixed: see `SeatDrag`. */
export const XianMoZhiZhanZuDuiView = layout({
  size: [672, 1016],
  controllers: { c1: ['captain', 'member'] },
  children: {
    paper: image('pop', { fill: 0 }),
    img_bg: loader({ at: [24, 24], size: [624, 464] }),
    plaque: image('title', { centerX: 0, top: -36, size: [300, 76] }),
    titleLb: text({ ...look.title, text: '我的队伍', centerX: 0, top: -36, size: [260, 76] }),
    btnCloseBase: use('Common/CloseBtn', { right: -16, top: -36 }),
    stand: image('stand', { at: [166, 366], size: [340, 143] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [336, 420], scale: 1.6, untouchable: true }),
    card: image('row', { at: [176, 444], size: [320, 92] }),
    txt_name: text({ ...look.itemName, fontSize: 28, at: [184, 450], size: [304, 40], align: 'center' }),
    powerLb: powerLine({ at: [184, 492], size: [304, 30] }),
    head1: seat(102),
    head2: seat(262),
    head3: seat(422),
    btn_check: use<UIButton>('Common/CheckBox', { at: [40, 820], title: '助战' }),
    txt_count: text({ ...look.section, right: 40, top: 832 }),
    btn_tuichu: use<ComBtn1>('Common/ComBtn1', {
      at: [40, 892],
      size: [208, 80],
      title: '退出队伍',
      when: { c1: { member: { at: [176, 892], size: [320, 80] } } },
    }),
    btn_challge: use<ComBtn0>('Common/ComBtn0', {
      at: [272, 892],
      size: [360, 80],
      title: '挑战',
      ...captain,
    }),
  },
});

/** A seat, whose card the captain drags. */
export const ComXianMoZhiZhanItem1 = layout({
  size: [148, 216],
  children: { dragRect: use<Card>('XianMoZhiZhan/ComXianMoZhiZhan9', { at: [0, 0] }) },
});

/**
 * A child that needs a second condition, like the badge, has to write out both, because a later
 * `show` replaces this one whole.
 */
const taken = { show: { hasPlayer: 'taken' } } as const;
/**
 * These children invite somebody in. The touch button fills the whole card, so it must go once the
 * seat is taken, or it would cover the occupant.
 */
const empty = { show: { hasPlayer: 'empty' } } as const;

/**
 * The assist badge starts hidden and follows no controller, so code has to switch it. It begins at
 * y 24, right where the captain's badge ends (-6 + 30), which leaves room for both on a captain
 * who assists.
 */
export const ComXianMoZhiZhan9 = layout({
  size: [148, 216],
  controllers: { hasPlayer: ['taken', 'empty'], siDuizhang: ['captain', 'member'] },
  children: {
    card: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [20, 24], size: [108, 108], ...taken }),
    txt_name: text({ ...look.section, at: [4, 142], size: [140, 32], align: 'center', ...taken }),
    txt_power: text({ ...look.small, at: [4, 174], size: [140, 28], align: 'center', ...taken }),
    badge: use('XianMoZhiZhan/CaptainBadge', {
      at: [-4, -6],
      show: { hasPlayer: 'taken', siDuizhang: 'captain' },
    }),
    img_zhuzhanzhong: use<UILabel>('XianMoZhiZhan/AssistBadge', { at: [-4, 24], hidden: true }),
    addDisc: image('disc', { at: [22, 56], size: [104, 104], ...empty }),
    addMark: image('plus', { at: [46, 80], size: [56, 56], ...empty }),
    btn_touchadd: use<UIButton>('Common/kongBtn', { fill: 0, ...empty }),
    btn_tichu: use<UIButton>('Common/CloseBtn', { at: [100, -18], size: [64, 64], ...taken }),
  },
});

export const AssistBadge = layout({
  size: [60, 32],
  children: {
    plate: image('plate', { fill: 0 }),
    word: text({
      ...look.label,
      fontSize: 18,
      color: CREAM,
      text: '助战',
      left: 0,
      right: 0,
      top: 2,
      align: 'center',
    }),
  },
});
