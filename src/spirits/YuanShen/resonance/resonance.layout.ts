/*
 * Lays out the windows and rows of this folder: the resonance groups, the levels of one resonance,
 * and the library's attributes. Child names and controller pages are what the classes read and
 * set, so renaming one means changing its class too. Row sizes are matched to the width of the
 * lists that hold them.
 */
import { image, layout, list, listOf, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { attributes, tabs } from '@/ui/widgets/parts';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { YuanShenCom } from '../slots/YuanShenCom';
import type { YuanShenAttrItem as LibraryLevel } from './YuanShenAttrItem';
import type { YuanShenGmAttrItem as Level } from './YuanShenGmAttrItem';
import type { YuanShenGongMingItem as Group } from './YuanShenGongMingItem';

/**
 * Builds a tab that opens a page of `tabCtrl` by its index. Four tabs of 156 fill the 624 of
 * `tabList`, and their order must be that of the pages, because YuanShenGongMing turns the index
 * into the number of the data's tab.
 */
const tab = (page: number, title: string) =>
  use<SysTab>('Common/SysTab', { title, size: [156, 72], opens: { tabCtrl: page } });

/** Groups of spirits that strengthen each other, by quality. */
export const YuanShenGongMing = layout({
  size: [688, 1080],
  controllers: { tabCtrl: ['orange', 'red', 'white', 'green'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '元神共鸣' }),
    channel: image('track', { at: [24, 96], size: [640, 72] }),
    tabList: listOf(
      { at: [32, 96], size: [624, 72], rows: 'across', selection: 'none' },
      {
        orangeTab: tab(0, '橙色'),
        redTab: tab(1, '红色'),
        whiteTab: tab(2, '白金'),
        greenTab: tab(3, '炫绿'),
      },
    ),
    list: list<Group>('YuanShen/YuanShenGongMingItem', {
      at: [24, 176],
      size: [640, 864],
      rows: 'down',
      gap: 10,
      padding: [8, 8],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The button and the plate for a finished resonance share one place, since the class shows one or
 * the other. Both are centred at 166 from the top: 130 + 72 / 2 for `upBt` and 144 + 44 / 2 for
 * `maxImg`.
 */
export const YuanShenGongMingItem = layout({
  size: [624, 268],
  children: {
    paper: image('row', { fill: 0 }),
    attrLb0: text({ ...look.section, markup: true, at: [24, 18], size: [520, 32] }),
    attrLb1: text({ ...look.body, markup: true, at: [24, 54], size: [520, 34] }),
    attrBt: use<UIButton>('Common/LensBtn', { right: 20, top: 20 }),
    list: list<YuanShenCom>('Common/YuanShenCom', {
      at: [20, 100],
      size: [400, 112],
      rows: 'across',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    needLb: text({ ...look.small, at: [24, 222], size: [380, 28] }),
    upBt: use<ComBtn0>('Common/ComBtn0', { right: 20, top: 130, size: [168, 72] }),
    maxImg: use('Common/TextPlate', { right: 20, top: 144, size: [168, 44], title: '已圆满' }),
  },
});

/**
 * Shared by the two plain attribute lists. With the gap of 8, six rows of 44 take 304 of the 308
 * in YuanShenGmAttr, and seven rows of 56 take 440 of the 444 in YuanShenAttrSkin.
 */
const lines = { rows: 'down', gap: 8, selection: 'none' } as const;

/** What each level of a resonance gives. */
export const YuanShenGmAttr = layout({
  size: [640, 460],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '共鸣属性' }),
    list: list<Level>('YuanShen/YuanShenGmAttrItem', { ...lines, at: [40, 112], size: [560, 308] }),
  },
});

/**
 * The text leaves 16 free on either side: 560 - 32 gives its width of 528.
 */
export const YuanShenGmAttrItem = layout({
  size: [560, 44],
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    desLb: text({ ...look.body, left: 16, right: 16, top: 5, size: [528, 34] }),
  },
});

/**
 * Ties a child to one page of `tabCtrl`. The level label and the six attributes carry neither
 * condition, so they stay on both tabs, and the dialog shrinks to 600 for the shorter experience
 * page.
 */
const onLevels = { show: { tabCtrl: 'levels' } } as const;
const onExperience = { show: { tabCtrl: 'experience' } } as const;
/**
 * The order counts: YuanShenAttrSkin writes the gains into lb0 to lb5 by their index.
 */
const main = {
  lb0: 'life',
  lb1: 'attack',
  lb2: 'armour',
  lb3: 'ward',
  lb4: 'defence',
  lb5: 'might',
} as const;

/** What the levels and the experience of the library give. */
export const YuanShenAttrSkin = layout({
  size: [720, 900],
  controllers: { tabCtrl: ['levels', 'experience'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', {
      at: [16, 0],
      size: [688, 900],
      title: '元神库',
      when: { tabCtrl: { experience: { size: [688, 600] } } },
    }),
    ...tabs(96, 'tabCtrl', { levelTab: '等级属性', experienceTab: '经验属性' }, 640),
    levelLb: text({
      ...look.section,
      text: '当前等级：{level}级',
      at: [40, 196],
      size: [640, 32],
      align: 'center',
    }),
    ...attributes({ at: [56, 240], width: 608 }, main),
    list: list<LibraryLevel>('YuanShen/YuanShenAttrItem', {
      ...lines,
      at: [40, 416],
      size: [640, 444],
      virtual: true,
      ...onLevels,
    }),
    desLb1: text({ ...look.section, at: [56, 436], size: [608, 32], ...onExperience }),
    desLb: text({ ...look.small, at: [56, 480], size: [608, 72], ...onExperience }),
  },
});

/**
 * Both titles are fixed text, while the values come from the first and second attribute of the
 * table row. A table with these in another order would put values beside the wrong titles. The
 * controller's page changes the star alone.
 */
export const YuanShenAttrItem = layout({
  size: [640, 56],
  controllers: { stateCtrl: ['reached', 'ahead'] },
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    mark: image('star', {
      at: [16, 12],
      size: [32, 32],
      when: { stateCtrl: { ahead: { sprite: 'star-off' } } },
    }),
    levelLb: text({ ...look.section, at: [60, 12], size: [96, 32] }),
    title0: text({ ...look.body, text: '防御', at: [200, 11] }),
    lb0: text({ ...look.section, at: [264, 12], size: [120, 32] }),
    title1: text({ ...look.body, text: '增伤', at: [420, 11] }),
    lb1: text({ ...look.section, at: [484, 12], size: [120, 32] }),
  },
});
