/*
 * Describes the small parts of the city as data: the tabs and foot of the home screens, the signs
 * of buildings, the entries at the edges, and the icons of what is going on. Positions and sizes
 * are relative to the component itself. A controller names pages, and a child's `show` or `when`
 * says on which page it appears or which of its properties are replaced. The component classes
 * take their types from these layouts, so the key of a child is also the field by which code such
 * as MainActIcon reaches it, and renaming one means changing both.
 */
import { group, image, layout, list, loader, row, text, use } from '@/layer/layout';
import { CREAM, INK, look } from '@/ui/look';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { HomeTab as Tab } from './HomeTab';

/**
 * Tints the icon of the chosen tab alone; the layout gives the other tabs' icons no color.
 */
const JADE = '#8fddd0';

/** A home screen's mark and name; the chosen one stands on a slip of paper. */
export const HomeTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [141, 126],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { at: [0, 0], size: [141, 112], show: { selected: 'yes' } }),
    icon: loader({
      at: [42, 20],
      size: [56, 56],
      when: { selected: { yes: { at: [36, 2], size: [68, 68], color: JADE } } },
    }),
    title: text({
      ...look.section,
      color: CREAM,
      at: [0, 84],
      size: [141, 34],
      align: 'center',
      when: { selected: { yes: { at: [0, 72], color: INK } } },
    }),
    redImg: image('dot', {
      at: [89, 10],
      hidden: true,
      when: { selected: { yes: { at: [117, -6] } } },
    }),
    lockGroup: group({ hidden: true }),
    lock: image('beings/lock', { at: [78, 42], size: [33, 40], group: 'lockGroup' }),
  },
});

/**
 * `opens` ties a tab to a page of tabCtrl in MainBottomSkin by its index. Page 1 is 'trial', so
 * the numbers passed below must follow the order in which the controller lists its pages; a page
 * inserted in the middle shifts those after it.
 */
const tab = (title: string, icon: string, page: number) =>
  use<Tab>('Common/HomeTab', { title, icon, opens: { tabCtrl: page } });

/** The foot of the game: one tab for each home screen. */
export const MainBottomSkin = layout({
  size: [720, 144],
  controllers: { tabCtrl: ['town', 'trial', 'help', 'hero', 'battle'] },
  children: {
    dock: image('dock', { at: [0, 0], size: [720, 144] }),
    ...row(
      { at: [8, 10] },
      {
        townBt: tab('主城', 'home-town', 0),
        trialBt: tab('试炼', 'home-trial', 1),
        helpBt: tab('养成', 'home-growth', 2),
        heroBt: tab('异兽', 'home-pets', 3),
        battleBt: tab('冒险', 'home-road', 4),
      },
    ),
  },
});

/** A place's name, on the slip that hangs below it. */
export const MainBuildBtn = layout({
  kind: 'button',
  size: [120, 64],
  pivot: [0.5, 0.5],
  children: {
    slip: image('tab', { fill: 0 }),
    title: text({ ...look.sign, left: 4, right: 4, centerY: 0, size: [112, 56] }),
    redImg: image('dot', { right: -14, top: -14, hidden: true }),
  },
});

/** A system at the edge of the city. */
const entry = {
  kind: 'button',
  size: [80, 84],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-dark', { at: [0, 0], size: [80, 80] }),
    sysIcon: loader({ at: [20, 16], size: [40, 40] }),
    title: text({ ...look.onPicture, fontSize: 20, at: [-4, 56], size: [88, 28], align: 'center' }),
    redImg: image('dot', { at: [54, -2], hidden: true }),
  },
} as const;

/**
 * Both edges are built from the one description above, so a change to `entry` reaches both. They
 * still need two names, because each is bound to a class of its own.
 */
export const MainLeftDownIcon = layout(entry);
export const MainRightDownIcon = layout(entry);

/**
 * Shared by the texts that tell a time. In MainActIcon two of them, timeLb and txt_wxChouTime, lie
 * on exactly the same spot, which works because qianchouCtrl shows one on its 'plain' page and the
 * other on 'fine'.
 */
const lasts = { ...look.onLight, fontSize: 20, lineHeight: 24, align: 'center' } as const;
/**
 * The point is the middle of the disc in MainActIcon: 8 + 84 / 2 = 50 across and -4 + 84 / 2 = 38
 * down. The large icon spreads this and then sets its own `at`, which must come after the spread
 * to win. It is hidden until code shows it, and untouchable so that a tap reaches the button
 * beneath.
 */
const glow = use<SpineEffComp>('Common/SpineEffComp', { at: [50, 38], untouchable: true, hidden: true });

/** What is on in the city: its thing on a pale disc, its name, and how long it lasts. */
export const MainActIcon = layout({
  kind: 'button',
  size: [100, 110],
  pivot: [0.5, 0.5],
  controllers: { iconCtrl: ['plain', 'new'], qianchouCtrl: ['plain', 'fine'] },
  children: {
    disc: image('disc', { at: [8, -4], size: [84, 84] }),
    iconBt: loader({ at: [24, 10], size: [52, 52] }),
    effComp: glow,
    tag: image('ui/new', { at: [-4, -8], size: [64, 30], show: { iconCtrl: 'new' } }),
    txt_desc: text({ ...look.onLight, lineHeight: 26, at: [-10, 60], size: [120, 26], align: 'center' }),
    timeLb: text({ ...lasts, at: [-10, 84], size: [120, 24], show: { qianchouCtrl: 'plain' } }),
    txt_wxChouTime: text({ ...lasts, at: [-10, 84], size: [120, 24], show: { qianchouCtrl: 'fine' } }),
    redImg: image('dot', { at: [72, -8], hidden: true }),
  },
});

/** Which of several things is shown. */
export const PageDot = layout({
  kind: 'button',
  toggle: 'radio',
  size: [24, 24],
  controllers: { selected: ['no', 'yes'] },
  children: {
    pearl: image('places/pearl', { fill: 0, alpha: 0.4, when: { selected: { yes: { alpha: 1 } } } }),
  },
});

/** A great event of the city, with its picture instead of a disc. */
export const MainBigActIcon = layout({
  kind: 'button',
  size: [240, 156],
  pivot: [0.5, 0.5],
  children: {
    iconBt: loader({ at: [20, 4], size: [200, 106] }),
    effComp: { ...glow, at: [120, 80] },
    title: text({
      ...look.sign,
      fontSize: 36,
      lineHeight: 40,
      color: CREAM,
      outline: look.onPicture.outline,
      left: 0,
      right: 0,
      top: 92,
    }),
    timeLb: text({ ...lasts, left: 0, right: 0, top: 132 }),
    list: list('Common/PageDot', {
      at: [216, 36],
      size: [24, 72],
      rows: 'down',
      untouchable: true,
    }),
    redImg: image('dot', { at: [188, 8], hidden: true }),
  },
});
