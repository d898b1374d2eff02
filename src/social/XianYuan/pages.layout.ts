/*
 * Lays out the pages that partners share, with the frame around them and the rows and cards inside
 * them. The pages of tasks and of gifts spread the same upper half, which shows both persons, and
 * differ below it; the tree of wishes has a picture and a foot of its own. Rows and cards hold all
 * their states at once, and a controller picks the parts to show, so several parts may lie on the
 * same spot. Positions are worked out for a width of 720.
 */
import { foot, image, layout, list, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { MoneyPlate } from '@/ui/widgets/costs/MoneyPlate';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { ComXianYuanItem1 as Person } from './ComXianYuanItem1';
import type { ComXianYuanItem3 as Task } from './ComXianYuanItem3';
import type { ComXianYuanItem4 as Prize } from './ComXianYuanItem4';
import type { ComXianYuanItem10 as Gift } from './ComXianYuanItem10';
import type { Pair as Both } from './Pair';

/** What both share, each a page below the frame. */
export const XianYuanBaseView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['wishes', 'gifts', 'tasks'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '仙缘' }),
  },
});

/**
 * Shared by the three pages, so that help stays in the same corner when the player changes between
 * them.
 */
const helpBtn = use<UIButton>('Common/HelpBtn', { at: [16, 28] });

/** Half of both shows above the paper of their pages. */
const pair = {
  bg: loader({ left: 0, right: 0, top: -270, bottom: -10, fit: 'cover' }),
  pair: use<Both>('XianYuan/Pair', { at: [0, 112] }),
  panel: use('Common/Panel', { left: 8, right: 8, top: 504, bottom: 120 }),
  btn_help: helpBtn,
};

/**
 * Both persons with the knot between them, mirrored about the middle at 360: the left one spans
 * 132 to 328, the right one 392 to 588, and the knot's centre is 314 + 46. Pages set it at 112, so
 * its height of 392 brings it down to 504, exactly where their panel begins. A change of the
 * height has to be matched there.
 */
export const Pair = layout({
  size: [720, 392],
  opaque: false,
  children: {
    com_left: use<Person>('XianYuan/ComXianYuanItem1', { at: [132, 40] }),
    com_right: use<Person>('XianYuan/ComXianYuanItem1', { at: [392, 40] }),
    thread: image('pieces/thread', { at: [248, 244] }),
    knot: image('items/knot', { at: [314, 260], size: [92, 92] }),
    money0: use<MoneyPlate>('Common/MoneyPlate', { at: [170, 6] }),
    money1: use<MoneyPlate>('Common/MoneyPlate', { at: [370, 6] }),
  },
});

/**
 * One person above his name. The figure is placed at 98, half of the width, and at 400, which is
 * 48 below the lower edge of this box. The name has the same height and bottom as its plate, with
 * 8 left free at either end, so plate and text have to be moved together.
 */
export const ComXianYuanItem1 = layout({
  size: [196, 352],
  opaque: false,
  children: {
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [98, 400], scale: 1.56, untouchable: true }),
    plate: image('plate', { left: 0, right: 0, bottom: 8, size: [196, 44] }),
    txt_name: text({
      ...look.cream,
      fontSize: 26,
      bold: true,
      left: 8,
      right: 8,
      bottom: 8,
      size: [180, 44],
      align: 'center',
      verticalAlign: 'middle',
    }),
  },
});

/** What both have to finish. */
export const XianYuanTaskView = layout({
  size: [720, 1280],
  controllers: { c1: ['tasks', 'achievements'] },
  children: {
    ...pair,
    channel: image('track', { at: [32, 528], size: [256, 72] }),
    btn_task: use<SysTab>('Common/SysTab', {
      at: [36, 528],
      size: [124, 72],
      title: '任务',
      opens: { c1: 'tasks' },
    }),
    btn_cj: use<SysTab>('Common/SysTab', {
      at: [160, 528],
      size: [124, 72],
      title: '成就',
      opens: { c1: 'achievements' },
    }),
    txt_level: text({ ...look.section, at: [304, 526], size: [220, 32], align: 'center' }),
    bar_exp: use<UIBar>('Common/BarCom0', { at: [304, 562], size: [220, 32] }),
    btn_attr: use<ComBtn1>('Common/ComBtn1', { at: [536, 528], size: [152, 72], title: '属性' }),
    list: list<Task>('XianYuan/ComXianYuanItem3', {
      left: 32,
      right: 32,
      top: 612,
      bottom: 144,
      rows: 'down',
      gap: 6,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The name before a bar. The second name spreads this and then sets its own place at 84; its `at`
 * must come after the spread, or both names would lie at 46. A name ends at 232, and the bars
 * start at 236.
 */
const person = { ...look.small, at: [128, 46], size: [104, 32] } as const;
/**
 * Both buttons share this place, since `c1` shows one of them at a time and the text for a claimed
 * reward in the third state. They begin at 656 - 16 - 128 = 512, clear of the bars, which end at
 * 500.
 */
const action = { right: 16, centerY: 0, size: [128, 72] } as const;

/** A bar for each of both. */
export const ComXianYuanItem3 = layout({
  size: [656, 128],
  controllers: { c1: ['ready', 'open', 'taken'] },
  children: {
    paper: image('row', { fill: 0 }),
    com_reward: use<GridCom>('Common/GridCom', { at: [8, 8], when: { c1: { taken: { alpha: 0.5 } } } }),
    txt_taskDesc: text({ ...look.section, at: [128, 10], size: [370, 32] }),
    txt_name0: text(person),
    txt_name1: text({ ...person, at: [128, 84] }),
    bar_jindu0: use<UIBar>('Common/BarCom0', { at: [236, 46], size: [264, 32] }),
    bar_jindu1: use<UIBar>('Common/BarCom0', { at: [236, 84], size: [264, 32] }),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...action, title: '领取', show: { c1: 'ready' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...action, title: '前往', show: { c1: 'open' } }),
    claimedLb: text({
      ...look.section,
      text: '已领取',
      right: 16,
      centerY: 0,
      size: [128, 32],
      align: 'center',
      show: { c1: 'taken' },
    }),
  },
});

/**
 * Place of both cards, to which each adds its own side. The height follows from the insets, 1280 -
 * 532 - 256 = 492, and has to agree with the size of the card. Side by side they span 32 to 354
 * and 366 to 688, with 12 between them.
 */
const gift = { top: 532, bottom: 256, size: [322, 492] } as const;
/**
 * A gift box beside the persons, at the left or the right edge. It starts hidden and appears only
 * once code shows it. It ends at 488, above the panel.
 */
const mark = { top: 392, size: [96, 96], hidden: true } as const;

/** What I give, and what I was given. */
export const XianYuanLiZengView = layout({
  size: [720, 1280],
  children: {
    ...pair,
    img_left: image('items/giftbox', { ...mark, left: 28 }),
    img_right: image('items/giftbox', { ...mark, right: 28 }),
    com_own: use<Gift>('XianYuan/ComXianYuanItem10', { ...gift, left: 32 }),
    com_other: use<Gift>('XianYuan/ComXianYuanItem10', { ...gift, right: 32 }),
    btn_tixing: use<ComBtn1>('Common/ComBtn1', {
      centerX: 0,
      bottom: 156,
      size: [320, 80],
      title: '提醒对方',
    }),
  },
});

/**
 * Both buttons of a card take this place, as no state shows the two together. Their middle is at
 * 388 + 38 = 426, which is also the middle of the texts that replace them, at 410 with a height of
 * 32.
 */
const lowest = { centerX: 0, top: 388, size: [250, 76] } as const;

/**
 * The same card serves for both directions of giving. `side` changes the heading and the picture,
 * `c1` tells how far the gift has come. The two combine only while it is open: the own card then
 * offers the purchase, and the other one says that the partner is awaited. Ready and taken look
 * alike on both sides.
 */
export const ComXianYuanItem10 = layout({
  size: [322, 492],
  controllers: { c1: ['open', 'ready', 'taken'], side: ['own', 'other'] },
  children: {
    paper: image('row', { fill: 0 }),
    ...middle({
      headingLb: text({
        ...look.sign,
        text: '我赠对方',
        at: [8, 14],
        size: [306, 56],
        when: { side: { other: { text: '对方赠我' } } },
      }),
      picture: image('items/giftbox', {
        at: [81, 74],
        size: [160, 160],
        when: { side: { other: { sprite: 'items/luckybag' } } },
      }),
      txt_time: text({
        ...look.body,
        fontSize: 22,
        text: '购买即得，对方也有一份',
        at: [8, 240],
        size: [306, 34],
        align: 'center',
      }),
      list_reward: goods([38, 286], 3, 80),
      btn_cost: use<ComCostBtn2>('Common/ComCostBtn2', { ...lowest, show: { c1: 'open', side: 'own' } }),
      waitLb: text({
        ...look.section,
        text: '等待对方赠送',
        at: [8, 410],
        size: [306, 32],
        align: 'center',
        show: { c1: 'open', side: 'other' },
      }),
      btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...lowest, title: '领取', show: { c1: 'ready' } }),
      claimedLb: text({
        ...look.section,
        text: '已领取',
        at: [8, 410],
        size: [306, 32],
        align: 'center',
        show: { c1: 'taken' },
      }),
    }),
  },
});

/**
 * Takes the middle of the bubble across, 76 being half of 152, and a point 24 below its middle
 * down: `prize(360, 222)` is placed at 284, 122. That makes the tree easy to keep even, as 186 and
 * 534 are both 174 away from the middle at 360.
 */
const prize = (x: number, y: number) => use<Prize>('XianYuan/ComXianYuanItem4', { at: [x - 76, y - 100] });
/**
 * Each price is centred above its button: 116 + 80 and 40 + 156 both give 196, and on the right
 * both give 524.
 */
const price = { size: [160, 44] } as const;
/**
 * Two of these fill the row evenly, from 40 to 352 and from 368 to 680. A new width means new
 * places for the prices too.
 */
const wish = { size: [312, 88] } as const;

/** Seven prizes hang in the crown of the tree. */
export const XianYuanXuYuanShuView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      com_reward0: prize(360, 222),
      com_reward1: prize(186, 276),
      com_reward2: prize(534, 276),
      com_reward3: prize(92, 448),
      com_reward4: prize(268, 440),
      com_reward5: prize(452, 440),
      com_reward6: prize(628, 448),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 896], size: [704, 264] }),
      left: image('rule-l', { at: [92, 932] }),
      baodi: listOf(
        { at: [40, 922], size: [640, 32], rows: 'across', align: 'middle', gap: 12, selection: 'none' },
        { baodiLb: text({ ...look.section, text: '保底' }), txt_baodi: text(look.section) },
      ),
      right: image('rule-r', { right: 92, top: 932 }),
      costLb0: use<CostLb>('Common/CostLb', { ...price, at: [116, 966] }),
      costLb1: use<CostLb>('Common/CostLb', { ...price, at: [444, 966] }),
      btn_one: use<ComBtn1>('Common/ComBtn1', { ...wish, at: [40, 1022], title: '许愿一次' }),
      btn_ten: use<ComBtn0>('Common/ComBtn0', { ...wish, at: [368, 1022], title: '许愿十次' }),
    }),
    btn_help: helpBtn,
  },
});

/** A prize in its bubble. */
export const ComXianYuanItem4 = layout({
  size: [152, 170],
  children: {
    img_pao: loader({ at: [0, 0], size: [152, 152] }),
    com_reward: use<GridCom>('Common/GridCom', { at: [20, 16] }),
    txt_name: text({ ...look.onPicture, left: -20, right: -20, top: 136, size: [192, 28], align: 'center' }),
  },
});
