/*
 * Lays out the gifts for newcomers and the rewards for stages: a frame with two tabs, the two
 * pages, and the cells and rows in their lists. Both pages spread place, and both gift cells
 * spread gift, so a change to either shows in two layouts. Paths such as 'BaiChou/Claimed' name
 * the layouts exported here, so an export and its paths are renamed together.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { BaiChouAwardItem as OnlineGift } from './BaiChouAwardItem';
import type { BaiChouDayItem as DayGift } from './BaiChouDayItem';
import type { MainLineChapterListItem as ChapterRow } from './MainLineChapterListItem';

/** Two pages that are places: tabs at the foot, the player above. */
export const BaiChouEntry = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['chapters', 'gifts'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 88, bottom: 0 }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * Serves as both effComp and spineComp, so the two share one point and move together.
 */
const figure = use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 484], untouchable: true });

/** A beast before its sun, and the paper that tells what it brings. */
const place = {
  bg: loader({ fill: 0, fit: 'cover' }),
  ...foot({
    stage: use('Common/Stage', { at: [150, 132] }),
    effComp: figure,
    spineComp: figure,
    panel: use('Common/Panel', { at: [8, 540], size: [704, 608] }),
  }),
};

/**
 * Measured for a cell of 140 by 152. The frame spans 14 to 126 across and 36 to 148 down, the same
 * square as the veil in Claimed.
 */
const gift = {
  frame: image('cell2', { at: [14, 36], size: [112, 112] }),
  loader_res: loader({ at: [36, 52], size: [68, 68] }),
  lab_num: text({ ...look.onPicture, at: [22, 112], size: [92, 28], align: 'right' }),
};
const caption = text({ ...look.section, at: [0, 0], size: [140, 32], align: 'center' });
/**
 * The same size as Claimed, which is laid at the corner of a cell; if one changes alone, the veil
 * no longer covers the frame.
 */
const button = { kind: 'button', size: [140, 152], pivot: [0.5, 0.5] } as const;

/** Lies over a claimed gift. */
export const Claimed = layout({
  size: [140, 152],
  children: {
    veil: image('cell-empty', { at: [14, 36], size: [112, 112], alpha: 0.7 }),
    tick: image('check-on', { at: [46, 66], size: [48, 48] }),
  },
});

/** A gift for time online. */
export const BaiChouAwardItem = layout({ ...button, children: { ...gift, lab_time: caption } });

/** A gift for a day of login. */
export const BaiChouDayItem = layout({
  ...button,
  controllers: { state: ['due', 'waiting'] },
  children: {
    ring: image('cell-on', { at: [6, 28], size: [128, 128], show: { state: 'due' } }),
    ...gift,
    lab_day: caption,
    group_mask: use('BaiChou/Claimed', { at: [0, 0] }),
    redImg: image('dot', { at: [104, 28], hidden: true }),
  },
});

/**
 * Makes the cell, the veil and the dot of one online gift around a common corner. Cells 140 wide
 * at steps of 156 leave gaps of 16: they start at 134, 290 and 446, and the last ends at 586,
 * which centers the row on a page 720 wide.
 */
const online = (index: number) => {
  // The dot isn't a child of the cell, so it adds the offset [104, 28] that BaiChouDayItem uses
  // inside its own. For index 1 that gives [394, 632].
  const at = [134 + 156 * index, 604] as const;
  return {
    award: use<OnlineGift>('BaiChou/BaiChouAwardItem', { at }),
    mask: use('BaiChou/Claimed', { at, untouchable: true }),
    dot: image('dot', { at: [at[0] + 104, at[1] + 28], hidden: true }),
  };
};
/**
 * Taken apart here because BaiChouView lists all the cells first, then the veils, then the dots.
 */
const [first, second, third] = [online(0), online(1), online(2)];
const heading = { ...look.section, align: 'center', size: [200, 32] } as const;

/**
 * The grid of days fills its width exactly: 4 × 140, three gaps of 16 and 16 of padding at either
 * side make 640. The eight gifts of the table take two lines, 2 × 152 + 8 = 312 of 326, so a ninth
 * wouldn't fit.
 */
export const BaiChouView = layout({
  size: [720, 1280],
  controllers: { state: ['due', 'waiting'] },
  children: {
    ...place,
    ...foot({
      onlineLeft: image('rule-l', { at: [76, 576] }),
      onlineRight: image('rule-r', { at: [444, 576] }),
      onlineLb: text({
        ...heading,
        text: '在线奖励',
        at: [260, 566],
        when: { state: { due: { text: '在线奖励可领取' } } },
      }),
      award_1: first.award,
      award_2: second.award,
      award_3: third.award,
      award_mask_1: first.mask,
      award_mask_2: second.mask,
      award_mask_3: third.mask,
      redImg_1: first.dot,
      redImg_2: second.dot,
      redImg_3: third.dot,
      daysLeft: image('rule-l', { at: [76, 778] }),
      daysRight: image('rule-r', { at: [444, 778] }),
      daysLb: text({ ...heading, text: '登录奖励', at: [260, 768] }),
      list_day: list<DayGift>('BaiChou/BaiChouDayItem', {
        at: [40, 806],
        size: [640, 326],
        rows: 'grid',
        perLine: 4,
        gap: [16, 8],
        padding: [16, 0],
        selection: 'none',
      }),
    }),
  },
});

/**
 * The buttons of a row share this place, from 504 to 640 across, and c1 decides which of them
 * shows. In 'due' there are two: btn_lingqu and btn_touch.
 */
const action = { right: 16, centerY: 0, size: [136, 72] } as const;

/** What clearing a stage brings. */
export const MainLineChapterListItem = layout({
  size: [656, 108],
  controllers: { c1: ['due', 'ahead', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [20, 14], size: [210, 32] }),
    bar_jindu: use<UIBar>('Common/BarCom0', { at: [20, 56], size: [204, 32] }),
    list_reward: goods([240, 16], 3),
    btn_lingqu: use<ComBtn1>('Common/ComBtn1', { ...action, title: '领取', show: { c1: 'due' } }),
    btn_yilingqu: use<ComBtn1>('Common/ComBtn1', {
      ...action,
      title: '已领取',
      greyed: true,
      show: { c1: 'claimed' },
    }),
    btn_touch: use<kongBtn>('Common/kongBtn', { ...action, show: { c1: 'due' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...action, title: '前往', show: { c1: 'ahead' } }),
    redImg: image('dot', { right: 6, top: 8, show: { c1: 'due' } }),
  },
});

/**
 * Four rows fit whole: 4 × 108 + 3 × 8 = 456 of 464. The list ends at 1028 and the button begins
 * at 1036, so a taller list would run into it.
 */
export const MainLineChapterRewardView = layout({
  size: [720, 1280],
  children: {
    ...place,
    ...foot({
      list_zj: list<ChapterRow>('BaiChou/MainLineChapterListItem', {
        at: [32, 564],
        size: [656, 464],
        rows: 'down',
        gap: 8,
        selection: 'none',
      }),
      txt_desc: text({ ...look.body, at: [52, 1060], size: [360, 34] }),
      btn_lingqu: use<ComBtn2>('Common/ComBtn2', { at: [432, 1036], size: [256, 80], title: '一键领取' }),
    }),
  },
});
