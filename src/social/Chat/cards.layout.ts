/*
 * Lays out the cards that stand among the lines of the chat: red packet, call for members and
 * request for aid. The first two spread the shared parts of a line and its writer, and place their
 * contents relative to the card, so both move together on the player's own lines.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import { goods } from '@/ui/widgets/parts';
import { line, writer } from './writer';

/**
 * On the "own" page the card lies 52 further left, at 68 instead of 120.
 */
const card = { at: [120, 44], size: [484, 120], when: { tabCtrl: { own: { at: [68, 44] } } } } as const;
/**
 * Takes a place within the card and gives it for both sides: `beside(16, 12)` is [136, 56], or
 * [84, 56] on own lines. A part placed without it would stay behind when the card moves.
 */
const beside = (left: number, top: number) =>
  ({ at: [120 + left, 44 + top], when: { tabCtrl: { own: { at: [68 + left, 44 + top] } } } }) as const;

/** A red packet of the guild. */
export const ChatPacktItem = layout({
  ...line,
  size: [672, 176],
  children: {
    ...writer,
    card: loader({ ...card, url: 'bubble/5003', bundle: 'icon', fit: 'stretch' }),
    packetImg: loader({ ...beside(16, 12), size: [96, 96] }),
    tipsLb: text({ ...look.itemName, fontSize: 28, ...beside(128, 20), size: [336, 40] }),
    stateLb: text({ ...look.body, ...beside(128, 62) }),
  },
});

/** A guild calls for members. */
export const ChatZongZuZmItem = layout({
  ...line,
  size: [672, 176],
  children: {
    ...writer,
    card: image('name', card),
    emblem: loader({ ...beside(20, 12), size: [96, 96] }),
    nameLb: text({ ...look.itemName, fontSize: 28, ...beside(132, 20), size: [216, 40] }),
    levelLb: text({ ...look.body, ...beside(132, 62) }),
    joinBt: use<ComBtn1>('Common/ComBtn1', {
      at: [476, 68],
      size: [112, 72],
      title: '加入',
      show: { tabCtrl: 'other' },
    }),
  },
});

/**
 * Shared by both buttons, as `helpCtrl` shows one of them at most. On "own" neither is there, and
 * the bar moves down to the middle of the card.
 */
const help = { at: [220, 58], size: [244, 56] } as const;

/** A member's request for aid, with buttons for the others. */
export const ChatAid = layout({
  size: [484, 124],
  controllers: { helpCtrl: ['free', 'paid', 'own'] },
  children: {
    card: image('name', { fill: 0 }),
    rewardList: goods([16, 16], 2, 92),
    bar: use<UIBar>('Common/BarCom0', {
      at: [220, 16],
      size: [244, 32],
      when: { helpCtrl: { own: { at: [220, 46] } } },
    }),
    btnHelp: use<ComBtn1>('Common/ComBtn1', { ...help, title: '援助', show: { helpCtrl: 'free' } }),
    btn_yuanbaohelp: use<ComCostBtn2>('Common/ComCostBtn2', { ...help, show: { helpCtrl: 'paid' } }),
  },
});
