/*
 * Declares the panels that open over the fishing screen, and the rows that their lists repeat.
 * Where a panel has two or three situations, a controller names them and each part says on which
 * page it shows, so the code behind only fills in texts and turns pages. Lists name their row by
 * path, and the type beside it ties the row to its class. In the panel for a rod's stars, the page
 * 'full' drops the right half and moves the left one by 164 to the middle: the well goes from 32
 * to 196, which is (656 - 264) / 2.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods, line, stars } from '@/ui/widgets/parts';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { ChuiDiaoAttrItem as TotalRow } from './ChuiDiaoAttrItem';
import type { ChuiDiaoCjItem as Goal } from './ChuiDiaoCjItem';
import type { ChuiDiaoGrid as FishCell } from './ChuiDiaoGrid';
import type { ChuiDiaoSjAttrItem as AttributeRow } from './ChuiDiaoSjAttrItem';

/**
 * Later keys win in a spread, so these sizes replace any that `look.sign` brings. Text, place and
 * size are left to each panel.
 */
const headline = { ...look.sign, fontSize: 52, lineHeight: 60, letterSpacing: 4 } as const;
/**
 * For parts that make sense only while a further step can be bought: the cost, the button and the
 * values to come. It works only in a layout that declares a controller `maxCtrl` with this page.
 */
const open = { show: { maxCtrl: 'open' } } as const;
/**
 * The counterpart of `open`: the words that take the place of cost and button at the top step.
 */
const full = { show: { maxCtrl: 'full' } } as const;
/**
 * Shared by both attribute lists. Rows are 56 high, so with this gap two rows need 56 + 4 + 56 =
 * 116 and fit the list of 120, while four need 236 and fit the one of 240. Change the gap or the
 * row height only together with those lists.
 */
const rows = { rows: 'down', gap: 4, selection: 'none' } as const;

/** The rod lies on the panel's edge, before a sun. */
export const ChuiDiaoUpStar = layout({
  size: [656, 964],
  opaque: false,
  controllers: { maxCtrl: ['open', 'full'] },
  children: {
    sun: use('Common/Sun', { at: [118, 16], untouchable: true }),
    koi: image('fishes/koi', { at: [400, 330], size: [180, 104], pivot: [0.5, 0.5], rotation: -58 }),
    panel: image('pop', { at: [0, 372], size: [656, 592] }),
    bg: loader({ at: [96, 44], size: [440, 349] }),
    nameLb: text({ ...headline, text: '灵竹钓竿', at: [0, 412], size: [656, 60] }),
    well: image('well', { at: [32, 488], size: [264, 176], when: { maxCtrl: { full: { at: [196, 488] } } } }),
    starList: { ...stars([32, 520], 264, 36), when: { maxCtrl: { full: { at: [196, 520] } } } },
    rateTitle: text({
      ...look.body,
      text: '渔获加成',
      at: [72, 588],
      when: { maxCtrl: { full: { at: [236, 588] } } },
    }),
    rateLb: text({
      ...look.itemName,
      at: [180, 586],
      size: [100, 38],
      when: { maxCtrl: { full: { at: [344, 586] } } },
    }),
    arrow: image('go', { at: [312, 554], size: [32, 44], ...open }),
    nextWell: image('well', { at: [360, 488], size: [264, 176], ...open }),
    nextStarList: { ...stars([360, 520], 264, 36), ...open },
    nextTitle: text({ ...look.body, text: '渔获加成', at: [400, 588], ...open }),
    nextRateLb: text({ ...look.itemName, color: ColorUtil.GREEN, at: [508, 586], size: [100, 38], ...open }),
    costTitle: text({
      ...look.section,
      text: '升星消耗',
      at: [0, 692],
      size: [656, 32],
      align: 'center',
      ...open,
    }),
    costLb: use<CostLb>('Common/CostLb', { at: [224, 744], size: [208, 48], ...open }),
    upBtn: use<MainBtn>('Common/MainBtn', { at: [148, 832], title: '升星', ...open }),
    fullLb: text({
      ...look.itemName,
      text: '已满星',
      at: [0, 780],
      size: [656, 38],
      align: 'center',
      ...full,
    }),
  },
});

/**
 * Both buttons lie on the same rectangle, and `hoursCtrl` shows one of them: 'free' the plain one,
 * 'late' the one with a cost. The type of `lateBtn` adds `itemIcon` and `redImg` to a plain
 * button, so that code can reach these two children without a cast.
 */
export const ChuiDiaoPiaoLiuView = layout({
  size: [576, 748],
  opaque: false,
  controllers: { hoursCtrl: ['free', 'late'] },
  children: {
    sun: use('Common/Sun', { at: [78, 0], untouchable: true }),
    bottle: image('pieces/drift-bottle', { at: [164, 68], size: [248, 248] }),
    panel: image('pop', { at: [0, 284], size: [576, 464] }),
    nameLb: text({ ...headline, text: '漂流瓶', at: [0, 328], size: [576, 60] }),
    noteLb: text({
      ...look.body,
      text: '远方的钓友，托流水捎来一份鱼饵',
      at: [0, 396],
      size: [576, 34],
      align: 'center',
    }),
    grid: use<GridCom>('Common/GridCom', { at: [232, 456] }),
    getBtn: use<MainBtn>('Common/MainBtn', {
      at: [128, 608],
      size: [320, 88],
      title: '领取',
      show: { hoursCtrl: 'free' },
    }),
    lateBtn: use<UIButton & { readonly itemIcon: UILoader; readonly redImg: UIImage }>('Common/ComCostBtn1', {
      at: [128, 608],
      size: [320, 88],
      show: { hoursCtrl: 'late' },
    }),
  },
});

/**
 * A row of 136 and its gap of 8 take 144, so the 480 of the list show three whole rows and the
 * start of a fourth, which hints that there is more to scroll. The row is as wide as the list,
 * 656, so a change of one width calls for the other.
 */
export const ChuiDiaoCjView = layout({
  size: [704, 1000],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
    angler: image('people/fisherman', { at: [142, 0] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 314], size: [704, 620], title: '垂钓成就' }),
    list: list<Goal>('ChuiDiao/ChuiDiaoCjItem', {
      at: [24, 418],
      size: [656, 480],
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Exactly one of `goBtn`, `getBtn` and `overLb` is seen, by the page of `c1`. The two buttons
 * share `line.action`, so the row does not jump when a goal goes from 'running' to 'done'.
 */
export const ChuiDiaoCjItem = layout({
  size: [656, 136],
  controllers: { c1: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, at: [20, 12], size: [460, 32] }),
    rewardList: goods([20, 48], 4),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前 往', show: { c1: 'running' } }),
    getBtn: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领 取', show: { c1: 'done' } }),
    overLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});

/**
 * At the top level `fullLb` appears in the area of the button, while `costLb` and `upBtn` go. The
 * list of attributes stays on both pages.
 */
export const ChuiDiaoYuShengJiView = layout({
  size: [592, 664],
  controllers: { maxCtrl: ['open', 'full'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '鱼类升级' }),
    grid: use<FishCell>('ChuiDiao/ChuiDiaoGrid', { at: [240, 112], untouchable: true }),
    nameLb: text({ ...look.itemName, at: [0, 236], size: [592, 38], align: 'center' }),
    levelLb: text({ ...look.body, at: [0, 276], size: [592, 34], align: 'center' }),
    attrList: list<AttributeRow>('ChuiDiao/ChuiDiaoSjAttrItem', { ...rows, at: [48, 328], size: [496, 120] }),
    costLb: use<CostLb>('Common/CostLb', { at: [192, 460], size: [208, 48], ...open }),
    upBtn: use<MainBtn>('Common/MainBtn', { at: [136, 532], size: [320, 88], ...open }),
    fullLb: text({
      ...look.itemName,
      text: '已满级',
      at: [0, 560],
      size: [592, 38],
      align: 'center',
      ...full,
    }),
  },
});

/**
 * One shape for both kinds of row. The present value is right-aligned and ends at 190 + 110 = 300,
 * the arrow takes 320 to 344, and the next value starts at 360. Longer numbers thus grow away from
 * the arrow on both sides.
 */
const attribute = {
  size: [496, 56],
  children: {
    well: image('well', { fill: 0 }),
    icon: loader({ at: [16, 10], size: [36, 36] }),
    nameLb: text({ ...look.body, at: [64, 11] }),
    nowLb: text({ ...look.section, at: [190, 12], size: [110, 32], align: 'right' }),
    arrow: image('gain', { at: [320, 16], size: [24, 24] }),
    nextLb: text({ ...look.section, color: ColorUtil.GREEN, at: [360, 12], size: [116, 32] }),
  },
} as const;

/**
 * The two rows look alike but are exported apart, since each list asks for its own path and each
 * path has its own class.
 */
export const ChuiDiaoSjAttrItem = layout(attribute);
/**
 * A change to `attribute` alters this row and the one above alike; to change one alone, give it
 * its own object.
 */
export const ChuiDiaoAttrItem = layout(attribute);

/**
 * Has no page for a top level, unlike the panel for a single fish: the list and the button are
 * there whatever the state.
 */
export const ChuiDiaoTjYiJianShengJiView = layout({
  size: [592, 560],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '一键升级' }),
    attrList: list<TotalRow>('ChuiDiao/ChuiDiaoAttrItem', { ...rows, at: [48, 120], size: [496, 240] }),
    upBtn: use<MainBtn>('Common/MainBtn', { at: [136, 416], size: [320, 88], title: '升级' }),
  },
});

/**
 * The plate spans 520 to 680, and the icon and the number lie within it: the icon from 534 to 551,
 * the number from 560 to 670.
 */
export const ChuiDiaoZhanLingView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    pointsPlate: image('plate', { at: [520, 302], size: [160, 44] }),
    pointsIcon: image('fishes/float', { at: [534, 304], size: [17, 40] }),
    numLb: text({ ...look.cream, bold: true, at: [560, 307], size: [110, 34], align: 'center' }),
  },
});
