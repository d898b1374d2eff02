/*
 * Lays out the rain of red packets and the window that opens for a packet's content. The rain
 * layer is a full-screen frame without children, so packets have to be added at runtime. The
 * result window puts one reward cell above a row of team members, with the limit text at the
 * bottom.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ComXianMoZhiZhanItem5 as Member } from './ComXianMoZhiZhanItem5';

/** Packets fall over the city, which can still be used. */
export const XianMoZhiZhanHongBaoView = layout({ size: [720, 1280], opaque: false, children: {} });

/**
 * Coin is the plain case, and gold swaps the sprite but keeps the full size. Lotus is drawn at
 * three quarters, 90 by 162, and stays centred: 15 + 90 + 15 = 120 and 27 + 162 + 27 = 216.
 */
export const ComXianMoZhiZhan10 = layout({
  kind: 'button',
  size: [120, 216],
  controllers: { kind: ['coin', 'lotus', 'gold'] },
  children: {
    packet: image('pieces/rain-packet', {
      fill: 0,
      when: {
        kind: {
          lotus: { sprite: 'pieces/rain-packet-lotus', at: [15, 27], size: [90, 162] },
          gold: { sprite: 'pieces/rain-packet-gold' },
        },
      },
    }),
  },
});

/** What a packet held, and the team that it comes from. */
export const XianMoZhiZhanHongBaoItemView = layout({
  size: [640, 868],
  children: {
    sun: use('Common/Sun', { at: [110, 0], untouchable: true }),
    packet: image('pieces/won-packet', { at: [230, 140] }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 0, right: 0, top: 296, bottom: 0, title: '仙玉红包' }),
    com_reward: use<GridCom>('Common/GridCom', { at: [264, 404] }),
    left: image('rule-l', { at: [24, 558] }),
    teamLb: text({ ...look.section, text: '登顶队伍', centerX: 0, top: 548 }),
    right: image('rule-r', { at: [404, 558] }),
    list_hero: list<Member>('XianMoZhiZhan/ComXianMoZhiZhanItem5', {
      at: [40, 596],
      size: [560, 184],
      rows: 'across',
      align: 'middle',
      gap: 16,
      selection: 'none',
    }),
    txt_limit: text({ ...look.section, left: 40, right: 40, top: 804, align: 'center' }),
  },
});
