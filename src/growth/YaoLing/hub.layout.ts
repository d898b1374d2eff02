/*
 * Describes the scene that the pages stand in, and the pieces they share: the panel of elements
 * and spirits, its two kinds of button, the bead for a talent and the plate for a cost. The
 * layouts refer to one another by strings such as 'YaoLing/YaoLingMonster', so an exported name
 * and the strings that use it must change together. In the panel, a button is tied to a controller
 * page by its number, counted from 0 in the order of the controller's list. Names, levels, figures
 * and red dots are left blank or hidden here, for the code that uses the layouts to fill.
 */
import { image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { CREAM, INK, look } from '@/ui/look';
import type { IconBtn } from '@/ui/widgets/buttons/IconBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { stars } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { YaoLingBtn as ElementButton } from './YaoLingBtn';
import type { YaoLingMonster as Spirit } from './YaoLingMonster';
import type { YaoLingQiu as Bead } from './YaoLingQiu';

/** The pages lie above the scenery and below the frame. */
export const YaoLingEntry = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['talents', 'level', 'star'] },
  children: {
    ...middle({
      place: loader({ at: [0, -270], size: [720, 1560], endless: true, url: 'bg/yaoLingBg', bundle: 'fgui' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '妖灵' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The buttons are 160 wide and stand 160 apart, so they touch without overlapping: index 0 covers
 * 40 to 200, index 3 covers 520 to 680, and the track shows 8 beyond them at either end. The index
 * is also the page of typeCtrl, so the calls must keep the order fire, water, thunder, wind.
 */
const element = (index: number, title: string, mark: string) =>
  use<ElementButton>('YaoLing/YaoLingBtn', {
    at: [40 + 160 * index, 216],
    title,
    icon: `beings/mark-${mark}`,
    opens: { typeCtrl: index },
  });
/**
 * The place is passed in because the four don't stand in a line: the outer two are at 292 and the
 * inner two at 332. The lower ones end at 332 + 316 = 648, just inside the panel's 656. The index
 * is the page of yaoLingCtrl, so 0 is 'first'.
 */
const spirit = (index: number, x: number, y: number) =>
  use<Spirit>('YaoLing/YaoLingMonster', { at: [x, y], opens: { yaoLingCtrl: index } });

/** The upper part of each page: the elements, and the spirits of one of them. */
export const YaoLingPanel = layout({
  size: [720, 656],
  controllers: {
    typeCtrl: ['fire', 'water', 'thunder', 'wind'],
    yaoLingCtrl: ['first', 'second', 'third', 'fourth'],
  },
  children: {
    btn_help: use('Common/HelpBtn', { at: [16, 124] }),
    btn_gift: use<IconBtn>('Common/IconBtn', { at: [112, 124], size: [80, 80], icon: 'items/giftbox' }),
    track: image('track', { at: [32, 216], size: [656, 76] }),
    btn_0: element(0, '火', 'fire'),
    btn_1: element(1, '水', 'water'),
    btn_2: element(2, '雷', 'thunder'),
    btn_3: element(3, '风', 'wind'),
    ...middle({
      yaoLing_0: spirit(0, 12, 292),
      yaoLing_1: spirit(1, 184, 332),
      yaoLing_2: spirit(2, 360, 332),
      yaoLing_3: spirit(3, 532, 292),
    }),
  },
});

/**
 * The icon has no picture of its own; each element's button supplies its mark. The title turns
 * from cream to ink on the page 'yes', the same page that shows the tab behind it, so the two
 * conditions must stay in step or the word loses its contrast.
 */
export const YaoLingBtn = layout({
  kind: 'button',
  size: [160, 76],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    img_select: image('tab', { fill: 4, show: { selected: 'yes' } }),
    icon: loader({ at: [32, 14], size: [48, 48] }),
    title: text({
      ...look.tab,
      color: CREAM,
      at: [88, 0],
      size: [48, 74],
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 8, top: -4, hidden: true }),
  },
});

/**
 * Shared by light and rings, which are listed on either side of effComp, so that one lies behind
 * the figure and one in front while both keep the same place and scale. The point is the middle of
 * the seat: 152 / 2 = 76 across, and 192 + 72 / 2 = 228 down. Being untouchable, they leave
 * touches to the button.
 */
const growth = { at: [76, 228], scale: 0.7, untouchable: true } as const;

/** Its feet stand at 76, 228; a sun rises behind the chosen one. */
export const YaoLingMonster = layout({
  kind: 'button',
  size: [152, 316],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    sun: image('halo', {
      at: [-34, 8],
      size: [220, 220],
      pivot: [0.5, 0.5],
      show: { selected: 'yes' },
    }),
    seat: image('battle/seat', { at: [0, 192], size: [152, 72] }),
    com_pztx: use<SpineEffComp>('Common/SpineEffComp', {
      at: [76, 228],
      untouchable: true,
      show: { selected: 'yes' },
    }),
    light: use<SpineEffComp>('Common/SpineEffComp', growth),
    effComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [76, 228], scale: 1.2, untouchable: true }),
    rings: use<SpineEffComp>('Common/SpineEffComp', growth),
    plate: image('plate', { at: [8, 244], size: [136, 36] }),
    lab_name: text({ ...look.onPicture, at: [8, 247], size: [136, 30], align: 'center' }),
    starList: stars([0, 282], 152, 26),
    list_qiu: list<Bead>('YaoLing/YaoLingQiu', {
      at: [0, 281],
      size: [152, 32],
      rows: 'across',
      align: 'middle',
      gap: -4,
      selection: 'none',
      opaque: false,
    }),
    lab_level: text({ ...look.onPicture, at: [8, 284], size: [136, 28], align: 'center' }),
    redImg: image('dot', { at: [122, 226], hidden: true }),
  },
  transitions: {
    turn: { auto: true, moves: { sun: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});

/** A talent, by its quality. */
export const YaoLingQiu = layout({ size: [32, 32], children: { loader_qiu: loader({ fill: 0 }) } });

/** What something costs: a thing, and how many the player has of it. */
export const YaoLingCost = layout({
  size: [200, 56],
  children: {
    plate: image('plate', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [12, 4], pivot: [0, 0], scale: 48 / 112 }),
    lab_num: text({
      ...look.cream,
      markup: true,
      bold: true,
      left: 70,
      right: 12,
      top: 0,
      bottom: 0,
      verticalAlign: 'middle',
    }),
  },
});
