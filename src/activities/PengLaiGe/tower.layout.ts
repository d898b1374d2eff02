/*
 * Lays out the page on which the tower is built, together with its floors, the news, the leader
 * and the sky for flying news. The tower stacks three floors of one layout, com_lou0 at the bottom
 * and com_lou2 on top. They stand 260 apart but are 280 high, so neighbours overlap by 20. The
 * page spreads foot twice on purpose: the tower and its bank come before the flying news in the
 * order of children, the buttons and lists after it. The news layer covers part of the page and is
 * untouchable, so it doesn't catch taps meant for what lies there.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { ComPengLaiGeItem8 as Floor } from './ComPengLaiGeItem8';
import type { ComPengLaiGeItem9 as News } from './ComPengLaiGeItem9';
import type { ComPengLaiGeItem10 as Leader } from './ComPengLaiGeItem10';
import type { PengLaiGeDanMuView as Flying } from './PengLaiGeDanMuView';
import type { PengLaiGeTower as Tower } from './PengLaiGeTower';

/**
 * The common style of small centred texts on the picture. It holds no place or size, which each
 * user adds. What follows the spread wins, as with the name on a floor, which sets a fontSize of
 * 22 over the 20 given here.
 */
const caption = { ...look.onPicture, fontSize: 20, align: 'center' } as const;

/** The tower stands in the clouds above what it costs to build. */
export const PengLaiGeTaView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      tower: use<Tower>('PengLaiGe/PengLaiGeTower', { at: [100, 188] }),
      bank: image('pieces/bank', { at: [0, 956] }),
    }),
    com_danmu: use<Flying>('PengLaiGe/PengLaiGeDanMuView', { at: [0, 0], untouchable: true }),
    txt_acttime: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204, size: [264, 44] }),
    btn_help: use('Common/HelpBtn', { at: [16, 124] }),
    ...foot({
      btn_zhuli: use<ThingBtn>('Common/ThingBtn', {
        at: [16, 336],
        title: '助力礼包',
        icon: 'items/giftbox',
      }),
      goldDisc: image('disc', { at: [16, 492], size: [88, 88] }),
      txt_jianzhaocishu: text({ ...look.itemName, at: [16, 517], size: [88, 38], align: 'center' }),
      goldLb: text({ ...caption, text: '金阁保底', at: [4, 580], size: [112, 28] }),
      com_rank: use<Leader>('PengLaiGe/ComPengLaiGeItem10', { at: [588, 344] }),
      btn_openRank: use<IconBtn1>('Common/IconBtn1', {
        at: [616, 524],
        title: '排行',
        icon: 'function-ranking',
      }),
      ink: image('ink', { at: [8, 984], size: [704, 72] }),
      list_xiaoxi: list<News>('PengLaiGe/ComPengLaiGeItem9', {
        at: [72, 988],
        size: [576, 64],
        rows: 'down',
        virtual: true,
        endless: true,
        selection: 'none',
        opaque: false,
      }),
      cost_1: use<CostLb>('Common/CostLb', { at: [12, 1084], size: [156, 44] }),
      btn_jianzao1: use<ComBtn1>('Common/ComBtn1', { at: [172, 1070], size: [176, 72], title: '建造1次' }),
      cost_10: use<CostLb>('Common/CostLb', { at: [356, 1084], size: [168, 44] }),
      btn_jianzao10: use<ComBtn0>('Common/ComBtn0', { at: [528, 1070], size: [180, 72], title: '建造10次' }),
    }),
  },
});

/** The floors on show, with room for a new one above. */
export const PengLaiGeTower = layout({
  size: [520, 800],
  opaque: false,
  children: {
    com_lou0: use<Floor>('PengLaiGe/ComPengLaiGeItem8', { at: [0, 520] }),
    com_lou1: use<Floor>('PengLaiGe/ComPengLaiGeItem8', { at: [0, 260] }),
    com_lou2: use<Floor>('PengLaiGe/ComPengLaiGeItem8', { at: [0, 0] }),
  },
});

/**
 * Spread into the plate, the head and the name of a floor, which make sense once somebody has
 * finished it. The picture of the floor goes without it and stays visible when empty, merely
 * tinted with UNLIT. Whether a floor is golden is the business of c1 and independent of this, so
 * the two controllers can be set in either order.
 */
const finished = { show: { state: 'finished' } } as const;

/** Of the floors below the first ones. */
const UNLIT = '#93b0a8';

/** Who has finished a floor looks out of its door. Nobody stands in the base below the first ones. */
export const ComPengLaiGeItem8 = layout({
  size: [520, 280],
  opaque: false,
  controllers: { c1: ['plain', 'golden'], state: ['empty', 'finished'] },
  children: {
    floor: image('pieces/floor', {
      fill: 0,
      when: { c1: { golden: { sprite: 'pieces/floor-gold' } }, state: { empty: { color: UNLIT } } },
    }),
    txt_cengshu: use<UILabel>('Common/TextPlate', { ...finished, centerX: 0, top: 72, size: [128, 40] }),
    head: use<HeadCom>('Common/HeadCom', { ...finished, at: [212, 112], size: [96, 96] }),
    txt_name: text({ ...caption, ...finished, fontSize: 22, at: [100, 222], size: [320, 30] }),
  },
});

/** News in the list below the tower. */
export const ComPengLaiGeItem9 = layout({
  size: [576, 32],
  opaque: false,
  children: {
    txt_desc: text({
      ...look.cream,
      markup: true,
      fontSize: 20,
      lineHeight: 32,
      at: [0, 0],
      size: [576, 32],
    }),
  },
});

/** Who has built most. */
export const ComPengLaiGeItem10 = layout({
  size: [128, 160],
  opaque: false,
  controllers: { c1: ['empty', 'ranked'] },
  children: {
    head: use<HeadCom>('Common/HeadCom', { at: [16, 0], size: [96, 96] }),
    txt_name: text({ ...caption, at: [0, 98], size: [128, 28] }),
    txt_number: text({ ...caption, at: [0, 124], size: [128, 28], show: { c1: 'ranked' } }),
  },
});

/** The sky through which news flies. */
export const PengLaiGeDanMuView = layout({ size: [720, 400], opaque: false, children: {} });

/**
 * A single line of news with markup, 32 high like a row in the list below the tower, but in the
 * style for texts on the picture instead of the cream one. The text has no size of its own here,
 * so whoever fills it should not count on it being cut or wrapped at 400.
 */
export const ComPengLaiGeItem13 = layout({
  size: [400, 32],
  opaque: false,
  children: { txt_desc: text({ ...look.onPicture, markup: true, fontSize: 20, at: [0, 2] }) },
});
