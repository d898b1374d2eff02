/*
 * Lays out the summon page and the wish that floats over its lamp; btn_choose places the second
 * layout in the first by its package path. The doors of the hall and the draw buttons are spread
 * in from the layouts that draws with a wish share. Those buttons show or hide by the pages free
 * and priced of c1, so the page has to declare a controller with exactly these names. The limited
 * offer starts out hidden: its button and its time label both belong to ysGroup and appear
 * together.
 */
import { foot, group, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import { drawButtons, hallDoors } from '../wishes/panel.layout';
import type { ComYuanShengChoujiangItem1 as Wish } from './ComYuanShengChoujiangItem1';

/**
 * The labels at the foot share this one line. What a label adds after the spread wins, so periodLb
 * and txt_reminTime are 104 wide instead of 176.
 */
const note = { ...look.body, top: 1096, size: [176, 34] } as const;

/** The page lies in the summon hall. The wished spirit floats over a great lamp, others rise round it. */
export const YuanShengChoujiangView = layout({
  size: [720, 1280],
  controllers: { c1: ['free', 'priced'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [100, 196], size: [520, 520] }),
      lamp: image('pieces/wish-lamp', { at: [100, 472] }),
      com_guang: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 456], untouchable: true }),
      btn_choose: use<Wish>('YuanShengChoujiang/ComYuanShengChoujiangItem1', { at: [168, 340] }),
    }),
    help_btn: use('Common/HelpBtn', { at: [16, 124] }),
    ...hallDoors,
    btn_tujian: use<ThingBtn>('Common/ThingBtn', { at: [16, 468], title: '元神', icon: 'spirits/fox' }),
    ysGroup: group({ hidden: true }),
    ysBt: use<ThingBtn>('Common/ThingBtn', {
      at: [616, 236],
      title: '限定元神',
      icon: 'spirits/flame',
      group: 'ysGroup',
    }),
    ysTimeLb: text({ ...look.onPicture, at: [592, 350], size: [128, 28], align: 'center', group: 'ysGroup' }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 832], size: [704, 332] }),
      list_cfgReward: goods([38, 856], 8, 76),
      ...drawButtons('炼神'),
      againLb: text({ ...note, text: '再炼', left: 48 }),
      txt_count: text({ ...look.itemName, left: 98, top: 1094, size: [48, 38], align: 'center' }),
      redLb: text({ ...note, text: '次必得红色元神', left: 148 }),
      periodLb: text({ ...note, text: '本期剩余', right: 150, size: [104, 34] }),
      txt_reminTime: text({ ...note, right: 40, size: [104, 34] }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The grid's numbers fit a cell of 112 scaled about its centre: that centre lies at 136 + 56 =
 * 192, and 192 wide it reaches from 96 to 288, just what img_touch covers. Move or scale one and
 * the other must follow. On the page, at x 168, the centre falls on 168 + 192 = 360, the middle of
 * 720.
 */
export const ComYuanShengChoujiangItem1 = layout({
  size: [392, 480],
  controllers: { c1: ['empty', 'filled'] },
  children: {
    com_grid: use<GridCom>('Common/GridCom', { at: [136, 40], scale: 192 / 112 }),
    img_touch: use<kongBtn>('Common/kongBtn', { at: [96, 0], size: [192, 192] }),
    txt_name: text({ ...look.title, fontSize: 38, lineHeight: 44, at: [0, 396], size: [264, 44] }),
    bar_jindu: use<UIBar>('Common/BarCom0', { at: [0, 446], size: [264, 32] }),
    wishLb: text({ ...look.onBar, text: '心愿值', at: [16, 447] }),
    btn_change: use<ComBtn1>('Common/ComBtn1', { at: [280, 412], size: [112, 64], title: '更换' }),
  },
});
