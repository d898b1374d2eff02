/*
 * Describes the bag's view and the pieces its lists are made of: a tab, a pet card, a pictorial
 * card and a pictorial row. The component classes take these layouts as their types and reach
 * children, controllers and transitions by the names given here, so a rename has to be made on
 * both sides. Lists and nested pieces refer to one another by package path, such as
 * 'YiShouBag/TuJianItem'.
 */
import { drawing, group, image, layout, list, loader, text, use } from '@/layer/layout';
import { CREAM, INK, look, VEIL } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { BookTab as Leaf } from './BookTab';
import type { TuJianItem as PictorialRow } from './TuJianItem';
import type { YiShouBagCard as OwnCard } from './YiShouBagCard';
import type { YsTuJianCard as KindCard } from './YsTuJianCard';

/** The city's dock covers what lies below. */
const DOCK = 144;

/**
 * Shared by both lists, which therefore fill the same rectangle while tabCtrl shows one of them at
 * a time. The bottom is 144 + 116 = 260, so at a height of 1280 the lists get 1280 - 286 - 260 =
 * 734. As they are virtual, a row object may be filled again with other data, and its setData must
 * set everything that can differ.
 */
const leaf = {
  left: 0,
  right: 0,
  top: 286,
  bottom: DOCK + 116,
  virtual: true,
  selection: 'none',
  opaque: false,
} as const;

/**
 * The three icon buttons share this line at 144 - 6 = 138, slightly below the dock's upper edge.
 */
const door = { bottom: DOCK - 6 } as const;

/**
 * The pages of tabCtrl must keep the order of the Tab enum in YiShouBagView, and the opens of the
 * two tabs use the same numbers: 0 for pets, 1 for the pictorial. The pet grid is fitted exactly:
 * three cards of 222 and two gaps of 10 make 686, which is 720 less 17 on either side. A wider
 * card or gap would no longer fit three to a line.
 */
export const YiShouBagView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['pets', 'pictorial'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    tabTrack: image('track', { at: [168, 114], size: [384, 88] }),
    tab0: use<Leaf>('YiShouBag/BookTab', { at: [180, 118], title: '异兽', opens: { tabCtrl: 0 } }),
    tab1: use<Leaf>('YiShouBag/BookTab', { at: [364, 118], title: '图鉴', opens: { tabCtrl: 1 } }),
    album: image('track', { left: 8, right: 8, top: 200, bottom: DOCK + 104 }),
    campList: list<CampTab>('Common/CampTab', { at: [24, 216], size: [672, 72], rows: 'across' }),
    list: list<OwnCard>('YiShouBag/YiShouBagCard', {
      ...leaf,
      rows: 'grid',
      perLine: 3,
      gap: [10, 14],
      padding: [17, 14],
      show: { tabCtrl: 'pets' },
    }),
    list1: list<PictorialRow>('YiShouBag/TuJianItem', {
      ...leaf,
      padding: [0, 10],
      show: { tabCtrl: 'pictorial' },
    }),
    btn_gongming: use<IconBtn1>('Common/IconBtn1', {
      ...door,
      left: 20,
      title: '共鸣',
      icon: 'function-bonds',
    }),
    xianlingBt: use<IconBtn1>('Common/IconBtn1', { ...door, left: 120, title: '仙灵殿', icon: 'pets-hall' }),
    btnGongLue: use<IconBtn1>('Common/IconBtn1', {
      ...door,
      left: 220,
      title: '攻略',
      icon: 'function-records',
    }),
    countPlate: image('plate', { left: 320, bottom: DOCK + 30, size: [140, 44] }),
    countIcon: image('pets-count', { left: 330, bottom: DOCK + 37 }),
    numLb: text({ ...look.cream, bold: true, left: 362, bottom: DOCK + 35, size: [92, 34], align: 'center' }),
    embattleBt: use<ComBtn0>('Common/ComBtn0', {
      right: 24,
      bottom: DOCK + 10,
      size: [224, 80],
      title: '布阵',
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** Written with a brush, as titles are. */
export const BookTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [176, 80],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    title: text({
      ...look.sign,
      color: CREAM,
      letterSpacing: 4,
      fill: 0,
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 14, top: 2, hidden: true }),
  },
});

/**
 * The transition gives only its start, so the card ends at its resting alpha and scale. With the
 * pivot in the middle it grows from its centre and not from a corner.
 */
export const YiShouBagCard = layout({
  size: [222, 326],
  pivot: [0.5, 0.5],
  children: { card: use<YiShouCard>('Common/YiShouCard', { at: [0, 0] }) },
  transitions: {
    t0: { moves: { self: { seconds: 0.2, from: { alpha: 0, scale: 0.7 }, ease: 'cubicOut' } } },
  },
});

/**
 * Four cards and three gaps of 10 take 4 * 164 + 30 = 686 of the 700 that a pictorial row's list
 * offers, and 244 is that list's full height. Changing either number means changing TuJianItem
 * too.
 */
const CARD = [164, 244] as const;

/**
 * Burst, disc, icon and dot belong to rewardGroup, so the code switches them together through that
 * one name. The group starts hidden, and setData1 decides for each kind. Burst and disc share the
 * centre (82, 86), half of the card's width of 164. The veil ends 92 above the bottom and leaves
 * the lower part of the card clear.
 */
export const YsTuJianCard = layout({
  kind: 'button',
  size: CARD,
  pivot: [0.5, 0.5],
  children: {
    card: use<YiShouCard>('Common/YiShouCard', { size: CARD }),
    maskBg: drawing({ left: 8, right: 8, top: 8, bottom: 92, shape: 'rectangle', color: VEIL, alpha: 0.7 }),
    lookBt: use('Common/LensBtn', { at: [5, 48] }),
    rewardGroup: group({ hidden: true }),
    burst: image('effects/light-burst', { at: [10, 14], size: [144, 144], group: 'rewardGroup' }),
    disc: image('disc', { at: [46, 50], size: [72, 72], group: 'rewardGroup' }),
    iconImg: loader({ at: [60, 62], size: [44, 44], group: 'rewardGroup' }),
    redImg: image('dot', { right: -6, top: -10, group: 'rewardGroup' }),
  },
});

/** Up to four kinds, below the name of their grade if they are its first. */
export const TuJianItem = layout({
  size: [720, 260],
  children: {
    titleGroup: group(),
    ruleL: image('rule-l', { at: [136, 14], size: [160, 16], group: 'titleGroup' }),
    streLb: text({
      ...look.cream,
      fontSize: 26,
      bold: true,
      centerX: 0,
      top: 0,
      size: [200, 44],
      align: 'center',
      verticalAlign: 'middle',
      group: 'titleGroup',
    }),
    ruleR: image('rule-r', { at: [424, 14], size: [160, 16], group: 'titleGroup' }),
    list: list<KindCard>('YiShouBag/YsTuJianCard', {
      left: 17,
      bottom: 16,
      size: [700, 244],
      rows: 'across',
      gap: 10,
      selection: 'none',
      opaque: false,
    }),
  },
});
