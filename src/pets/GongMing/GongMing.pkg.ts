/*
 * Lays out the resonance screen and the two parts it repeats, the seat of a pet and the cell of an
 * attribute. The screen takes these parts in by path, as 'GongMing/attrCom', and their classes
 * come in as types only. The names of the children are the fields by which the classes reach them,
 * such as btn_uplevel in ResonanceView, so a child can be renamed only together with its class.
 * Texts without words here, such as txt_leveldesc, are filled when the screen is drawn.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { attrCom as Bonus } from './attrCom';
import type { gongmingSpineCom as Seat } from './gongmingSpineCom';

/**
 * Takes the left and top edge of a seat. Seats are 220 wide on a screen of 720, so x = 250 leaves
 * 250 on either side, while 20 and 480 leave 20 at each edge.
 */
const seat = (x: number, y: number) => use<Seat>('GongMing/gongmingSpineCom', { at: [x, y] });
/**
 * Spread after the look, so that it wins over an alignment in there. Without "as const" the two
 * values would widen to plain strings.
 */
const right = { align: 'right', verticalAlign: 'middle' } as const;

/** The six pets that resonate, and what their master gives to all. */
export const ResonanceView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [100, 236], size: [520, 520], alpha: 0.5 }),
      hero0: seat(250, 500),
      hero1: seat(20, 450),
      hero2: seat(480, 450),
      hero3: seat(250, 244),
      hero4: seat(20, 210),
      hero5: seat(480, 210),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 752], size: [704, 520] }),
      txt_gongmingdashi: text({ ...look.itemName, at: [40, 780], size: [360, 44] }),
      lowest: text({ ...look.body, text: '异兽共鸣等级', at: [408, 782], size: [188, 40], ...right }),
      txt_gongminglevel: text({ ...look.itemName, at: [600, 780], size: [80, 44], ...right }),
      paper: image('track', { at: [32, 836], size: [656, 88] }),
      txt_leveldesc: text({
        ...look.cream,
        markup: true,
        fontSize: 21,
        at: [56, 840],
        size: [608, 80],
        align: 'center',
        verticalAlign: 'middle',
      }),
      list_attr: list<Bonus>('GongMing/attrCom', {
        at: [40, 940],
        size: [640, 152],
        rows: 'grid',
        perLine: 2,
        gap: [24, 12],
        selection: 'none',
      }),
      btn_uplevel: use<MainBtn>('Common/MainBtn', { at: [160, 1132], size: [400, 92] }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '共鸣' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** A pet on its seat, with its level; a tap leads to it. */
export const gongmingSpineCom = layout({
  kind: 'button',
  size: [220, 216],
  pivot: [0.5, 0.5],
  children: {
    seat: image('battle/seat', { at: [34, 116] }),
    img_heroSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [110, 150], scale: 0.72, untouchable: true }),
    plate: image('plate', { at: [58, 176], size: [104, 38] }),
    txt_level: text({
      ...look.cream,
      fontSize: 22,
      bold: true,
      at: [58, 176],
      size: [104, 36],
      align: 'center',
      verticalAlign: 'middle',
    }),
  },
});

/** An attribute, and how much of it there is. */
export const attrCom = layout({
  size: [308, 64],
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    img_Stats: loader({ at: [16, 14], size: [36, 36] }),
    txt_Stats: text({ ...look.body, at: [64, 0], size: [112, 64], verticalAlign: 'middle' }),
    txt_num: text({ ...look.section, fontSize: 26, at: [160, 0], size: [132, 64], ...right }),
  },
});
