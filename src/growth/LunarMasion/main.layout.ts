/*
 * Lays out the main screen and the pieces it repeats: the row of a mansion, its star sockets and
 * the ring of a skill. The children's names are the fields the component classes use, so a child
 * and its uses have to be renamed together. The pages of c1 in the main view stand in the order of
 * the tabs, 'tortoise' at 0 to 'dragon' at 3, which the view's tables rely on. Rows and rings are
 * named here by path, and their classes are imported as types alone, so this module loads none of
 * them at run time.
 */
import { group, image, layout, list, loader, row, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MoneyPlate } from '@/ui/widgets/costs/MoneyPlate';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { stars } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { LunarMasionItem as Mansion } from './LunarMasionItem';
import type { LunarMasionSkillItem as Skill } from './LunarMasionSkillItem';

/** The beast of a group stands before its star chart; a taller phone shows more mansions. */
export const LunarMasionView = layout({
  size: [720, 1280],
  controllers: { c1: ['tortoise', 'tiger', 'bird', 'dragon'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '星宿' }),
    chart: use('Common/Sun', { at: [118, 68], scale: 484 / 420 }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 488], untouchable: true }),
    effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 488], untouchable: true }),
    dust: use<MoneyPlate>('Common/MoneyPlate', { at: [524, 152] }),
    towerBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [16, 132],
      title: '四象塔',
      icon: 'constellation-tower',
    }),
    czBtn: use<IconBtn1>('Common/IconBtn1', { at: [16, 252], title: '重置', icon: 'constellation-reset' }),
    checkBtn: use<IconBtn1>('Common/IconBtn1', { at: [616, 252], title: '属性', icon: 'function-details' }),
    skillItem1: use<Skill>('LunarMasion/LunarMasionSkillItem', { at: [12, 384] }),
    skillItem2: use<Skill>('LunarMasion/LunarMasionSkillItem', { at: [604, 384] }),
    bar: use<UIBar>('Common/BarCom0', { at: [176, 520], size: [368, 32] }),
    barLb: text({ ...look.onBar, text: '星力', at: [192, 521] }),
    panel: use('Common/Panel', { left: 8, right: 8, top: 568, bottom: 116 }),
    list: list<Mansion>('LunarMasion/LunarMasionItem', {
      left: 40,
      right: 40,
      top: 594,
      bottom: 142,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Shared by upBtn and dustBtn, which take turns in the same spot as c1 changes. They reach from
 * 504 to 628 in a row 640 wide. The cost list before them is scaled by 76 / 112, so its 236 shrink
 * to about 160 and end near 496; a larger scale or a wider list would run under the buttons.
 */
const button = { at: [504, 32], size: [124, 68] } as const;

/** A mansion; what is missing can be made up for with star dust. */
export const LunarMasionItem = layout({
  size: [640, 128],
  controllers: { c1: ['ready', 'short'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.itemName, fontSize: 28, at: [20, 10] }),
    starGro: use('LunarMasion/StarSockets', { at: [116, 14] }),
    starList: { ...stars([116, 14], 144, 28), align: 'start' },
    effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [174, 28], untouchable: true }),
    attrbtn: use<UIButton>('Common/LensBtn', { at: [268, 8] }),
    contentLb: text({ ...look.small, markup: true, at: [20, 54], size: [312, 60] }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [336, 26],
      size: [236, 112],
      scale: 76 / 112,
      rows: 'across',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    upBtn: use<ComBtn0>('Common/ComBtn0', { ...button, show: { c1: 'ready' } }),
    dustBtn: use<ComBtn1>('Common/ComBtn1', { ...button, show: { c1: 'short' } }),
  },
});

/**
 * One image serves all five sockets, so they can't differ. With a gap of -4.6 each overlaps the
 * one before: 5 × 28 - 4 × 4.6 = 121.6, which fits the width of 124. The lit stars of a mansion
 * start at the same point as the sockets, [116, 14], and lie above them, so moving one without the
 * other would pull them apart.
 */
const socket = image('star-off', { size: [28, 28] });

/** Where the stars of a mansion go. */
export const StarSockets = layout({
  size: [124, 28],
  children: row(
    { at: [0, 0], gap: -4.6 },
    { first: socket, second: socket, third: socket, fourth: socket, fifth: socket },
  ),
});

/** A skill of a group, or all its mansions. */
export const LunarMasionSkillItem = layout({
  kind: 'button',
  size: [104, 132],
  pivot: [0.5, 0.5],
  children: {
    headImg: loader({ at: [8, 8], size: [88, 88] }),
    frameImg: loader({ at: [0, 0], size: [104, 104], url: 'ring' }),
    lunarImg: image('star', { at: [68, 0], size: [40, 40], hidden: true }),
    skillLvLb1: text({ ...look.onPicture, right: -2, top: 74 }),
    noActiveImg1: text({ ...look.onPicture, text: '未激活', left: 0, right: 0, top: 38, align: 'center' }),
    xingliGro: group(),
    xingliLb: text({ ...look.onPicture, text: '星力', at: [2, 104], group: 'xingliGro' }),
    needXingliLb1: text({ ...look.onPicture, fontSize: 24, at: [54, 104], group: 'xingliGro' }),
    effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [52, 52], untouchable: true }),
    redImg: image('dot', { right: -4, top: -4, hidden: true }),
  },
});
