/*
 * Lays out the daily box and the pop-up for a new level, with the row that the latter repeats for
 * each privilege. In VipReward the button and ClaimedMark share a centre 84 above the bottom, 48 +
 * 72 / 2 and 60 + 48 / 2, so one can stand in for the other. In VipLevelUpView the privilege list
 * is 264 high, which is six rows of 44, as many as the top level has privileges; a seventh would
 * not fit.
 */
import { image, layout, list, listOf, row, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { VipUpLb as Privilege } from './VipUpLb';

/**
 * Shared by the two captions over the amounts. Two widths of 208 and the gap of 32 make 448, the
 * width of the days line above, and leave 56 free on both sides of the 560.
 */
const caption = { ...look.body, size: [208, 34], align: 'center' } as const;

/** The daily box. */
export const VipReward = layout({
  size: [560, 448],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '每日宝箱' }),
    days: listOf(
      { at: [56, 112], size: [448, 34], rows: 'line', align: 'middle', gap: 12 },
      { dayWord: text({ ...look.body, text: '累计天数' }), dayLb: text({ ...look.section }) },
    ),
    ...row(
      { at: [56, 176], gap: 32 },
      { today: text({ ...caption, text: '今日经验' }), later: text({ ...caption, text: '下一阶段' }) },
    ),
    ...row(
      { at: [56, 220], gap: 32 },
      { cost0: use<CostLb>('Common/CostLb'), cost1: use<CostLb>('Common/CostLb') },
    ),
    drawBt: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 48, size: [248, 72], title: '领取' }),
    drawImg: use('Vip/ClaimedMark', { centerX: 0, bottom: 60 }),
  },
});

/** One privilege of a new level. */
export const VipUpLb = layout({
  size: [560, 44],
  children: {
    bg: image('well', { fill: 0 }),
    contentLb: text({ ...look.body, left: 24, right: 24, top: 5, size: [512, 34], align: 'center' }),
  },
});

/** Celebrates a new level. */
export const VipLevelUpView = layout({
  size: [720, 1088],
  // A tap anywhere closes it.
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 524, bottom: 0 }),
    word: text({ ...look.section, text: '至尊等级', at: [228, 606] }),
    lastLb: text({ ...look.itemName, at: [348, 602], size: [64, 40], align: 'center' }),
    arrow: image('go', { at: [424, 606] }),
    curLb: text({ ...look.itemName, at: [456, 602], size: [64, 40], align: 'center' }),
    tqList: list<Privilege>('Vip/VipUpLb', {
      at: [80, 656],
      size: [560, 264],
      rows: 'down',
      selection: 'none',
      opaque: false,
    }),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [80, 940],
      size: [560, 112],
      rows: 'across',
      align: 'middle',
      gap: 16,
      selection: 'none',
      opaque: false,
    }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: closeHint,
  },
});
