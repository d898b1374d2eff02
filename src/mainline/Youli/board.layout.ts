/*
 * Declares the look of the board, of a job card and of the dialog that picks qualities for
 * automatic sending. The view classes reach the children by the names given here and switch
 * controller pages, and the pages decide which children show and in what colour or sprite.
 * Positions and looks that several children share are held in constants, so that they move
 * together.
 */
import { foot, group, image, layout, listOf, loader, type Pair, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { FADED, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { YouliAutoItem as Quality } from './YouliAutoItem';
import type { YouliItem as JobCard } from './YouliItem';

/**
 * Quality 0 has a page in the controllers but no entry here, so on that page the children keep
 * their basic look.
 */
const QUALITIES = [1, 2, 3, 4, 5, 6, 7];
const colors = Object.fromEntries(QUALITIES.map((page) => [page, { color: ColorUtil.color1[page] }]));
/**
 * The numbers become string keys, which is how they match the page names '1' to '7'.
 */
const cells = Object.fromEntries(QUALITIES.map((page) => [page, { sprite: `cell${page}` }]));
/** Pages by quality, from 0. */
const byQuality = ['0', '1', '2', '3', '4', '5', '6', '7'] as const;

const CARD: Pair = [212, 284];
/**
 * The step from one card to the next, not the space between: 10 more than CARD both ways. A change
 * to CARD needs the same change here.
 */
const GAP: Pair = [222, 294];
/**
 * Three cards to a row. Index 4 is column 1 of row 1, so it lands at [32 + 222, 472 + 294] = [254,
 * 766] and ends at 1050, above the panel at 1080. The third column ends at 688, which leaves the
 * same 32 on the right as on the left.
 */
const place = (index: number): Pair => [32 + GAP[0] * (index % 3), 472 + GAP[1] * Math.floor(index / 3)];
const card = (index: number) => use<JobCard>('Youli/YouliItem', { at: place(index) });

/**
 * Ties both privilege buttons to gro1, so that the view hides them together by hiding the group.
 */
const privilege = { group: 'gro1' } as const;

/**
 * The view's #cards getter lists item0 to item5 by name, so another card needs an entry there too.
 * timeGro holds the countdown for surplus points, which the view shows only while time is left.
 */
export const YouliView = layout({
  size: [720, 1280],
  children: {
    ...foot({
      bg: loader({ at: [0, -140], size: [720, 1560], endless: true }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [366, 390], untouchable: true }),
      gro1: group(),
      luxuryBtn: use<ThingBtn>('Common/ThingBtn', {
        at: [44, 252],
        title: '豪华特权',
        icon: 'items/token',
        ...privilege,
      }),
      highBtn: use<ThingBtn>('Common/ThingBtn', {
        at: [588, 252],
        title: '至尊特权',
        icon: 'items/medal',
        ...privilege,
      }),
      item0: card(0),
      item1: card(1),
      item2: card(2),
      item3: card(3),
      item4: card(4),
      item5: card(5),
      panel: image('tips', { at: [8, 1080], size: [704, 192] }),
      pointsIcon: image('items/map', { at: [32, 1106], size: [52, 52] }),
      bar: use<UIBar>('Common/PlainBar', { at: [92, 1116], size: [280, 32] }),
      rateLb: text({ ...look.onBar, at: [92, 1117], size: [280, 30] }),
      addBtn: use<UIButton>('Common/PlusBtn', { at: [378, 1104] }),
      autoBtn: use<UIButton>('Common/CheckBox', { at: [32, 1180], title: '自动游历' }),
      timeGro: group(),
      timeLb: text({ ...look.section, at: [280, 1188], size: [148, 32], align: 'right', group: 'timeGro' }),
      timesLv: text({ ...look.body, fontSize: 22, at: [464, 1106], size: [220, 34], align: 'center' }),
      refreshBtn1: use<ComCostBtn1>('Common/ComCostBtn1', { at: [464, 1146], size: [220, 88] }),
    }),
    plaque: image('title', { centerX: 0, top: 116, size: [300, 76] }),
    titleLb: text({ ...look.title, text: '异兽游历', centerX: 0, top: 116, size: [260, 76] }),
    checkBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [16, 124],
      title: '游历进度',
      icon: 'function-journeys',
    }),
    closeBtn: use<UIButton>('Common/CloseBtn', { right: 8, top: 110 }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * Used by two labels in the same spot, of which c2 shows one: nameLb until the reward is
 * collected, the paler nameLb1 afterwards. That is why the card writes the name to both. A margin
 * of 12 on either side of 188 fills the card's 212.
 */
const title = text({
  ...look.section,
  fontSize: 26,
  lineHeight: 36,
  at: [12, 18],
  size: [188, 36],
  align: 'center',
  when: { colorCtrl: colors },
});
/**
 * One spot for speedBtn, getBtn and the collected mark with its text. They may overlap because c2
 * shows them on different pages; while the job is offered, the hourglass and its time take this
 * strip.
 */
const button = { at: [34, 212], size: [144, 64] } as const;

/** A job on the board: with a golden rim while it is offered, with one of jade afterwards. */
export const YouliItem = layout({
  kind: 'button',
  size: CARD,
  pivot: [0.5, 0.5],
  controllers: { colorCtrl: byQuality, c2: ['offered', 'running', 'finished', 'collected'] },
  children: {
    paper: image('row', { fill: 0, when: { c2: { offered: { sprite: 'tab' } } } }),
    nameLb: { ...title, show: { c2: ['offered', 'running', 'finished'] } },
    nameLb1: { ...title, alpha: 0.6, show: { c2: 'collected' } },
    cell: image('cell1', { at: [50, 58], size: [112, 112], when: { colorCtrl: cells } }),
    itemIcon: loader({ at: [72, 74], size: [68, 68], when: { c2: { collected: { alpha: 0.4 } } } }),
    tick: image('battle/tick', { at: [82, 86], size: [48, 48], show: { c2: 'collected' } }),
    countLb: text({ ...look.onPicture, at: [62, 134], size: [88, 28], align: 'right' }),
    hourglass: image('hourglass', { at: [28, 204], size: [36, 36], show: { c2: 'offered' } }),
    timeLb: text({ ...look.section, fontSize: 26, at: [70, 206], show: { c2: 'offered' } }),
    bar: use<UIBar>('Common/PlainBar', {
      at: [20, 176],
      size: [172, 32],
      show: { c2: ['running', 'finished'] },
    }),
    leftLb: text({ ...look.onBar, at: [20, 177], size: [172, 30], show: { c2: ['running', 'finished'] } }),
    speedBtn: use<ComBtn1>('Common/ComBtn1', { ...button, title: '加速', show: { c2: 'running' } }),
    getBtn: use<ComBtn1>('Common/ComBtn1', { ...button, title: '领取', show: { c2: 'finished' } }),
    taken: image('off', { ...button, show: { c2: 'collected' } }),
    takenLb: text({ ...look.button, ...button, color: FADED, text: '已领取', show: { c2: 'collected' } }),
    red: image('dot', { right: -8, top: -8, hidden: true }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [106, 142], untouchable: true }),
    spineEff: use<SpineEffComp>('Common/SpineEffComp', { at: [106, 142], untouchable: true }),
  },
});

/**
 * Stands for all six rows, listed from quality 6 down to 1. Two cells of 224 and a gap of 16 fill
 * the list's width of 464, and three rows take 344 of its 368, so a seventh row would not fit
 * without scrolling or a taller list.
 */
const quality = use<Quality>('Youli/YouliAutoItem');

/** For which jobs pets are chosen and sent out without the player. */
export const YouliAutoView = layout({
  size: [560, 560],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '自动游历' }),
    wordsLb: text({
      ...look.body,
      text: '新任务出现时，自动派遣以下品质',
      at: [40, 96],
      size: [480, 34],
      align: 'center',
    }),
    list: listOf(
      { at: [48, 148], size: [464, 368], rows: 'grid', perLine: 2, gap: [16, 16], selection: 'none' },
      {
        quality6: quality,
        quality5: quality,
        quality4: quality,
        quality3: quality,
        quality2: quality,
        quality1: quality,
      },
    ),
  },
});

/**
 * Page c1 sets both name and colour, so choosing the page is enough to label a row.
 */
const names = Object.fromEntries(
  QUALITIES.map((page) => [page, { text: ColorUtil.getColorName(page), color: ColorUtil.color1[page] }]),
);

/**
 * The checkbox is untouchable, so a tap on it counts for the whole row, which is the button.
 */
export const YouliAutoItem = layout({
  kind: 'button',
  size: [224, 104],
  pivot: [0.5, 0.5],
  controllers: { c1: byQuality },
  children: {
    paper: image('row', { fill: 0 }),
    selectBtn: use<UIButton>('Common/CheckBox', { at: [28, 24], size: [56, 56], untouchable: true }),
    nameLb: text({ ...look.itemName, at: [92, 33], size: [120, 38], when: { c1: names } }),
  },
});
