/*
 * Lays out the idle income: one entry of the income per minute, the window that lists such entries
 * and the items gathered, and the window that shows what a claim has brought. The first window
 * takes its quick idle buttons from `quickIdle`, which shows them by pages of `c2`; the names
 * `free`, `paid` and `used` must therefore stay the same in both places.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComMainLineguaji as Income } from './ComMainLineguaji';
import { quickIdle } from './quickIdle.layout';

/** What a minute of idling brings of one thing. */
export const ComMainLineguaji = layout({
  size: [188, 64],
  children: {
    img_Stats: loader({ at: [16, 10], size: [44, 44] }),
    txt_count: text({ ...look.body, fontSize: 26, at: [68, 15] }),
  },
});

/**
 * Two buttons share this place and title, and `c3` shows one at a time: the first for `before` and
 * `running`, the second for `later`. Code can thus treat them apart while the player sees one
 * button that never moves.
 */
const claim = { at: [336, 888], size: [320, 88], title: '领取收益' } as const;

/**
 * The bottom row is fitted by hand: the quick idle runs from 64 to 64 + 256 = 320, the claim from
 * 336 to 656, which is also where the card above ends. `rewardList` has five cells to a line in
 * 560, so 112 for each with no gap. `noneLb` lies across the middle of that list, 632 to 666
 * within 536 to 764, and would cover items if it were visible with a filled list.
 */
export const MainLineGuajiView = layout({
  size: [720, 1040],
  controllers: {
    c1: ['ordinary', 'privileged', 'hidden'],
    c2: ['free', 'paid', 'used'],
    c3: ['before', 'running', 'later'],
  },
  children: {
    sun: use('Common/Sun', { at: [150, 4], untouchable: true }),
    com_war: use<SpineCom>('Common/SpineCom', { at: [368, 324], untouchable: true }),
    bag: image('items/luckybag', { at: [148, 218], size: [96, 96] }),
    chest: image('items/chest-gold', { at: [476, 212], size: [112, 112] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [32, 304], size: [656, 736], title: '挂机收益' }),
    txt_time: use<UILabel>('Common/TextPlate', { at: [226, 396], size: [268, 44] }),
    well: image('well', { at: [64, 456], size: [592, 64] }),
    list_shouyi: list<Income>('ZhuxianGuaji/ComMainLineguaji', {
      at: [74, 456],
      size: [572, 64],
      rows: 'across',
      align: 'middle',
      selection: 'none',
    }),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [80, 536],
      size: [560, 228],
      virtual: true,
      rows: 'grid',
      perLine: 5,
      align: 'middle',
      gap: [0, 0],
      selection: 'none',
    }),
    noneLb: text({
      ...look.body,
      text: '挂机每满1分钟，收益便会增加',
      at: [80, 632],
      size: [560, 34],
      align: 'center',
    }),
    tqGroup: group(),
    card: image('row', { at: [64, 776], size: [592, 88], group: 'tqGroup' }),
    token: image('items/token', { at: [84, 788], size: [64, 64], group: 'tqGroup' }),
    label: text({ ...look.body, text: '挂机特权', at: [164, 803], group: 'tqGroup' }),
    txt_tequanTime: text({ ...look.section, at: [272, 804], size: [200, 32], group: 'tqGroup' }),
    btn_openTequan: use<ComBtn1>('Common/ComBtn1', {
      at: [484, 788],
      size: [152, 64],
      title: '查看',
      group: 'tqGroup',
    }),
    ...quickIdle([64, 888], 256),
    btn_xinshoulingqu: use<ComBtn0>('Common/ComBtn0', { ...claim, show: { c3: ['before', 'running'] } }),
    btn_lingqushouyi: use<ComBtn0>('Common/ComBtn0', { ...claim, show: { c3: 'later' } }),
  },
});

/**
 * Spread first in the texts below, so that what follows, such as `bold` or `size`, adds to it or
 * wins over it.
 */
const fact = { ...look.body, fontSize: 26 } as const;

/** What a claim or a quick idle has brought. */
export const MainLineGuajiRewardView = layout({
  size: [720, 968],
  opaque: false,
  children: {
    paper: image('pop', { at: [32, 524], size: [656, 444] }),
    head: use<HeadCom>('Common/HeadCom', { at: [80, 580] }),
    txt_dengji: text({ ...fact, text: '等级', at: [200, 584] }),
    txt_level: text({ ...fact, bold: true, at: [260, 584] }),
    txt_jiantou: image('gain', { at: [300, 588], size: [24, 24] }),
    txt_guaji: text({ ...fact, text: '挂机时间', at: [408, 584] }),
    txt_time: text({ ...fact, bold: true, at: [520, 584], size: [120, 34], align: 'right' }),
    bar_exp: use<UIBar>('Common/BarCom0', { at: [200, 632], size: [440, 32] }),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [80, 708],
      size: [560, 228],
      virtual: true,
      rows: 'grid',
      perLine: 5,
      align: 'middle',
      selection: 'none',
    }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});
