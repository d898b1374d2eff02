/*
 * Lays out the shop screen, its goods and tabs, and the dialog for automatic purchases.
 * Controllers carry the differences between shops: one page of `c1` is for shops with fixed goods,
 * the other for those that can be refreshed, and `kindCtrl` tells whether a second line of tabs is
 * needed. Code switches a controller, and the parts move, hide or fade by the rules written here.
 */
import { foot, group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { MoneyPlate } from '@/ui/widgets/costs/MoneyPlate';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { ShopBuyTipsItem as Choice } from './ShopBuyTipsItem';
import type { ShopItem as Good } from './ShopItem';
import type { ShopTab as Tab } from './ShopTab';

/**
 * Shared by both lists of goods. Two goods of 324 and a gap of 8 fill the width of 656 exactly, so
 * neither can grow without the other shrinking.
 */
const goods = {
  at: [32, 576],
  rows: 'grid',
  perLine: 2,
  gap: 8,
  virtual: true,
  selection: 'none',
} as const;

/**
 * Spread into each part that only a refreshing shop has. A part that names its own `show` after it
 * replaces this one instead of adding to it.
 */
const refresh = { show: { c1: 'refreshing' } } as const;

/**
 * `list` and `list1` start at the same place, and `c1` shows one of them. The plain one reaches
 * down to 1208, the other stops at 1120 to leave room for the count, the time and the buttons. Its
 * 544 pixels hold four lines of goods: 4 × 128 + 3 × 8 = 536. With a single line of tabs,
 * `tabList` moves to 452, the middle of the channel: 416 + (152 - 80) / 2. `refBt` and `moneyBt`
 * cover the same spot and `c1` shows both, so it does not choose between the free and the paid
 * refresh.
 */
export const ShopMain = layout({
  size: [720, 1280],
  controllers: { c1: ['plain', 'refreshing'], kindCtrl: ['one', 'many'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      keeper: loader({ at: [512, 144], size: [208, 277] }),
      panel: use('Common/Panel', { at: [8, 392], size: [704, 880] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 400], scale: 0.6, untouchable: true }),
      channel: image('track', { at: [32, 416], size: [656, 152] }),
      tabList: list<SysTab>('Common/SysTab', {
        at: [40, 416],
        size: [640, 80],
        rows: 'across',
        when: { kindCtrl: { one: { at: [40, 452] } } },
      }),
      smallTabList: list<Tab>('Shop/ShopTab', {
        at: [40, 496],
        size: [640, 64],
        rows: 'across',
        show: { kindCtrl: 'many' },
      }),
      list: list<Good>('Shop/ShopItem', { ...goods, size: [656, 632], show: { c1: 'plain' } }),
      list1: list<Good>('Shop/ShopItem', { ...goods, ...refresh, size: [656, 544] }),
      timeGroup: group(),
      numLb: text({ ...look.section, ...refresh, at: [40, 1126], size: [312, 32] }),
      time_txt: text({
        ...look.section,
        at: [40, 1222],
        size: [640, 32],
        align: 'center',
        group: 'timeGroup',
        when: { c1: { refreshing: { at: [368, 1126], size: [312, 32] } } },
      }),
      autoBt: use<UIButton>('Common/CheckBox', { ...refresh, at: [40, 1172], title: '自动购买' }),
      refBt: use<MainBtn>('Common/MainBtn', { ...refresh, at: [240, 1160], size: [240, 84], title: '刷新' }),
      moneyBt: use<ComCostBtn1>('Common/ComCostBtn1', { ...refresh, at: [240, 1160], size: [240, 84] }),
      linkBt: use<UIButton>('Shop/LinkBtn', { ...refresh, at: [512, 1164] }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
    money0: use<MoneyPlate>('Common/MoneyPlate', { at: [16, 128] }),
    money1: use<MoneyPlate>('Common/MoneyPlate', { at: [16, 188] }),
  },
});

/** Leads to the list of what is bought by itself. */
export const LinkBtn = layout({
  kind: 'button',
  size: [168, 72],
  pivot: [0.5, 0.5],
  children: {
    title: text({ ...look.section, text: '购买清单', right: 32, centerY: 0 }),
    arrow: image('go', { right: 0, centerY: 0 }),
  },
});

/** One shop of a kind. */
export const ShopTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [160, 64],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    title: text({
      ...look.sign,
      fontSize: 34,
      color: CREAM,
      fill: 0,
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 0, top: -4, hidden: true }),
  },
});

/**
 * Spread into the parts that pale when a good is sold out. The paper and the sold-out mark go
 * without it and stay clear. A part that sets its own `when` after the spread loses the fading.
 */
const faded = { when: { soldCtrl: { out: { alpha: 0.45 } } } } as const;

/**
 * Three controllers work independently: `state` shows the limit, `select` the corner mark,
 * `soldCtrl` the sold-out look. "sought" and "new" stand at index 2 and 3, the same numbers that
 * `mark` has in the goods table, so the order of the pages matters. The layout has titles for
 * those two only; a discount needs its text from code. The corner mark hides once the good is sold
 * out, so the two marks are not shown together.
 */
export const ShopItem = layout({
  kind: 'button',
  size: [324, 128],
  pivot: [0.5, 0.5],
  controllers: {
    state: ['limited', 'unlimited'],
    select: ['none', 'discount', 'sought', 'new'],
    soldCtrl: ['open', 'out'],
  },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { ...faded, at: [8, 8] }),
    nameLb: text({ ...look.section, at: [128, 12], size: [188, 32], ...faded }),
    limitLb: text({ ...look.small, ...faded, at: [128, 44], size: [188, 28], show: { state: 'limited' } }),
    costIcon: loader({ ...faded, at: [126, 78], size: [36, 36] }),
    costLb: text({ ...look.section, ...faded, at: [166, 80], size: [148, 32] }),
    mark: use<UILabel>('Shop/CornerMark', {
      right: 6,
      bottom: 8,
      show: { select: ['discount', 'sought', 'new'], soldCtrl: 'open' },
      when: { select: { sought: { title: '热卖' }, new: { title: '新品' } } },
    }),
    ysqBg: use<UILabel>('Shop/CornerMark', {
      at: [12, 42],
      size: [104, 44],
      title: '已售罄',
      show: { soldCtrl: 'out' },
    }),
  },
});

/**
 * Used in two sizes, 76 wide in the corner and 104 wide across the picture. Plate and title both
 * fill the label, so they follow whichever size is set.
 */
export const CornerMark = layout({
  kind: 'label',
  size: [76, 44],
  children: {
    plate: image('plate', { fill: 0 }),
    title: text({ ...look.label, color: CREAM, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/**
 * Goods can be ticked whether automatic buying is on or not; `c1` only changes the hint, which
 * says if the ticks take effect yet.
 */
export const ShopBuyTips = layout({
  size: [640, 880],
  controllers: { c1: ['off', 'on'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '购买清单' }),
    hintLb: text({
      ...look.body,
      text: '自动购买未开启，勾选的商品暂不会购买',
      at: [32, 96],
      size: [576, 34],
      align: 'center',
      when: { c1: { on: { text: '商品刷新后，将自动购买勾选的商品' } } },
    }),
    list: list<Choice>('Shop/ShopBuyTipsItem', {
      left: 32,
      right: 32,
      top: 144,
      bottom: 32,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * As wide as the list that holds it: the dialog's 640 less 32 on either side. The name ends at 416
 * and the check box begins at 496, which leaves a long name some room.
 */
export const ShopBuyTipsItem = layout({
  size: [576, 124],
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [8, 6] }),
    nameLb: text({ ...look.section, at: [136, 18], size: [280, 32] }),
    costLb: use<CostLb>('Common/CostLb', { at: [132, 60] }),
    checkBt: use<UIButton>('Common/CheckBox', { right: 16, centerY: 0, size: [64, 56] }),
  },
});
