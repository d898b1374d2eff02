/*
 * Describes the rebate pop-up, the row its list repeats, and the review pop-up. The views switch
 * between states by setting the index of a controller, and each `show` names the page on which a
 * child appears. The order of the page names therefore matters as much as the names. Both pop-ups
 * spread the same `figure`, so a change to it moves the portrait in both.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComShanCeHuoDongItem0 as Factor } from './ComShanCeHuoDongItem0';

/** Rises from the paper of both pop-ups. */
const figure = {
  sun: use('Common/Sun', { at: [118, 0], untouchable: true }),
  spineComp: use<SpineCom>('Common/SpineCom', { at: [336, 352], scale: 0.9, untouchable: true }),
};

/**
 * Shared by the paid and the returned amount. `as const` keeps `size` a pair, where it would
 * otherwise widen to an array of any length.
 */
const amount = { ...look.sign, size: [240, 56] } as const;

/**
 * The two controllers are independent: `c1` exchanges voucher and hint for the grid of factors,
 * `c2` the button for the claimed note. The grid fits its rows exactly: two of 288 with a gap of
 * 16 make 592, and four lines of 72 with three gaps of 8 make 312. That holds seven or eight
 * factors.
 */
export const ShanCeiChongzhiView = layout({
  size: [656, 1040],
  controllers: { c1: ['test', 'later'], c2: ['waiting', 'claimed'] },
  children: {
    ...figure,
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 312], size: [656, 728], title: '充值返利' }),
    card: image('row', { at: [32, 408], size: [592, 136] }),
    paidLb: text({ ...look.body, text: '累计充值', at: [56, 424], size: [240, 34], align: 'center' }),
    txt_rmb: text({ ...amount, at: [56, 468] }),
    arrow: image('go', { at: [313, 455], size: [30, 42] }),
    backLb: text({ ...look.body, text: '可返还', at: [360, 424], size: [240, 34], align: 'center' }),
    txt_fanlinum: text({ ...amount, at: [360, 468] }),
    voucher: image('items/ticket', { centerX: 0, top: 572, size: [112, 112], show: { c1: 'test' } }),
    costLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 696, size: [224, 48], show: { c1: 'test' } }),
    hintLb: text({
      ...look.body,
      text: '正式开服后，登录天数越多，返还越多',
      left: 32,
      right: 32,
      top: 776,
      align: 'center',
      show: { c1: 'test' },
    }),
    list: list<Factor>('ShanCeHuoDong/ComShanCeHuoDongItem0', {
      at: [32, 560],
      size: [592, 312],
      rows: 'grid',
      perLine: 2,
      gap: [16, 8],
      selection: 'none',
      show: { c1: 'later' },
    }),
    btn_lingqufanli: use<MainBtn>('Common/MainBtn', {
      centerX: 0,
      bottom: 44,
      size: [320, 88],
      title: '领取',
      show: { c2: 'waiting' },
    }),
    claimedLb: text({ ...look.sign, text: '已领取', centerX: 0, bottom: 60, show: { c2: 'claimed' } }),
  },
});

/**
 * The row sets its page from a boolean, so `ahead` has to stay first. The factor is aligned right
 * and ends at 152 + 72 = 224, just before the sign at 228, whatever its length.
 */
export const ComShanCeHuoDongItem0 = layout({
  size: [288, 72],
  controllers: { c1: ['ahead', 'reached'] },
  children: {
    paper: image('well', { fill: 0 }),
    txt_day: text({ ...look.section, at: [20, 20], when: { c1: { ahead: { alpha: 0.6 } } } }),
    txt_beishu: text({ ...look.itemName, at: [152, 17], size: [72, 38], align: 'right' }),
    timesLb: text({ ...look.small, text: '倍', at: [228, 24] }),
    tick: image('battle/tick', { right: 4, top: 18, size: [32, 32], show: { c1: 'reached' } }),
  },
});

/**
 * Each page shows one of the two buttons or the claimed note. The buttons share one place, so the
 * claim appears where the way to the page was.
 */
export const HaoPingYouLiView = layout({
  size: [656, 840],
  controllers: { c1: ['waiting', 'visited', 'claimed'] },
  children: {
    ...figure,
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 312], size: [656, 528], title: '好评有礼' }),
    wordsLb: text({
      ...look.body,
      text: '喜欢这片仙山吗？\n留下你的评价，便有薄礼相赠。',
      left: 32,
      right: 32,
      top: 416,
      align: 'center',
    }),
    list: list<GridCom>('Common/GridCom', {
      at: [48, 516],
      size: [560, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    btn_qianwang: use<MainBtn>('Common/MainBtn', {
      centerX: 0,
      bottom: 56,
      size: [320, 88],
      title: '前往评价',
      show: { c1: 'waiting' },
    }),
    btn_lingqu: use<MainBtn>('Common/MainBtn', {
      centerX: 0,
      bottom: 56,
      size: [320, 88],
      title: '领取',
      show: { c1: 'visited' },
    }),
    claimedLb: text({ ...look.sign, text: '已领取', centerX: 0, bottom: 72, show: { c1: 'claimed' } }),
  },
});
