/*
 * Lays out the cards on which team members appear: a seat that can be empty, a captain's badge and
 * a plain card. The seat switches on two independent controllers, c1 for the badge and c2 for its
 * occupant.
 */
import { image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

/**
 * Spread into the head and both texts, so they vanish together when c2 is empty and leave the disc
 * and the figure.
 */
const taken = { show: { c2: 'taken' } } as const;

/** A seat in the row of a team; `showMember` fills it. */
export const ComXianMoZhiZhanItem3 = layout({
  size: [156, 148],
  controllers: { c1: ['member', 'captain'], c2: ['empty', 'taken'] },
  children: {
    disc: image('disc-plain', { at: [40, 12], size: [76, 76], show: { c2: 'empty' } }),
    person: image('war-person', { at: [56, 28], size: [44, 44], show: { c2: 'empty' } }),
    head: use<HeadCom>('Common/HeadCom', { at: [34, 0], size: [88, 88], ...taken }),
    badge: use<UILabel>('XianMoZhiZhan/CaptainBadge', { at: [12, 0], show: { c1: 'captain' } }),
    txt_name: text({ ...look.label, fontSize: 22, at: [0, 92], size: [156, 28], align: 'center', ...taken }),
    txt_power: text({ ...look.small, at: [6, 118], size: [144, 28], align: 'center', ...taken }),
  },
});

export const CaptainBadge = layout({
  size: [52, 30],
  children: {
    plate: image('badge', { fill: 0 }),
    word: text({ ...look.label, fontSize: 18, text: '队长', left: 0, right: 0, top: 1, align: 'center' }),
  },
});

/** Somebody of a team that has won something. */
const member = layout({
  size: [176, 184],
  children: {
    card: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [40, 14] }),
    txt_name: text({ ...look.section, at: [8, 114], size: [160, 32], align: 'center' }),
    txt_power: text({ ...look.small, at: [8, 146], size: [160, 28], align: 'center' }),
  },
});

/**
 * Both names share one layout object, so a change to `member` alters both. Its width counts: three
 * cards of 176 and two gaps of 16 exactly fill the 560 of `list_hero` in the rain window.
 */
export const ComXianMoZhiZhanItem4 = member;
export const ComXianMoZhiZhanItem5 = member;
