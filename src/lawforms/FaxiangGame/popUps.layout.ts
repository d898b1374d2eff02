/*
 * Lays out the windows around the rounds: the tasks and their rows, the pass, the offer to skip a
 * round, and the result. Captions that stay the same are written here, while scores, titles of
 * tasks and lists of items are left empty for the code that shows them. Names of children and
 * pages are what that code holds on to, so renaming one here means changing it there as well.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { giftsByPlace, goods } from '@/ui/widgets/parts';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { FaxiangGameTaskItem as Task } from './FaxiangGameTaskItem';

export const FaxiangGameTaskView = layout({
  size: [720, 1000],
  children: giftsByPlace<Task>('Faxiang/FaxiangGameTaskItem', '斗法任务'),
});

/**
 * Both buttons of a task take this place. They can share it because each shows on a page of its
 * own, "done" or "running".
 */
const button = { right: 20, top: 58, size: [136, 72] } as const;

/**
 * The title, the goods and the bar name no page and so stay on all three; only the lower right
 * corner changes. The bar ends at 46 and the buttons begin at 58, which leaves 12 pixels between
 * them.
 */
export const FaxiangGameTaskItem = layout({
  size: [656, 144],
  controllers: { c1: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, at: [20, 14], size: [400, 32] }),
    list: goods([20, 54], 4),
    bar: use<UIBar>('Common/BarCom0', { right: 20, top: 14, size: [196, 32] }),
    getBtn: use<ComBtn0>('Common/ComBtn0', { ...button, title: '领 取', show: { c1: 'done' } }),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...button, title: '前 往', show: { c1: 'running' } }),
    claimed: use<UILabel>('Common/Flag', { right: 32, top: 76, title: '已领取', show: { c1: 'claimed' } }),
  },
});

/**
 * The caption begins at 500 and the number at 604, so a caption wider than 104 pixels would run
 * into the number.
 */
export const FaxiangGameZlView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    zhanling: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    countLb: text({ ...look.body, text: '累计积分', at: [500, 308] }),
    numLb: text({ ...look.section, at: [604, 309] }),
  },
});

/**
 * Shared by the lists of the skip window and the result, so both set out their items alike.
 * Without "as const" the words would widen to plain strings.
 */
const cells = { rows: 'across', align: 'middle', gap: 12, selection: 'none' } as const;

/**
 * The list ends at 292 and the button begins at 320, which is 440 less 40 and 80, so a taller list
 * has 28 pixels to grow.
 */
export const FaxiangGameSkipView = layout({
  size: [640, 440],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '跳过斗法' }),
    contentLb: text({
      ...look.body,
      text: '跳过本局，直接获得以下奖励：',
      at: [40, 112],
      size: [560, 34],
      align: 'center',
    }),
    list: list<GridCom>('Common/GridCom', { at: [40, 172], size: [560, 120], ...cells }),
    doBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, size: [264, 80], title: '跳过' }),
  },
});

/** The beast stands where others dance. */
export const FaxiangGameJiesuanView = layout({
  size: [720, 1180],
  opaque: false,
  children: {
    paper: image('pop', { at: [32, 516], size: [656, 536] }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    roundLb: text({ ...look.section, text: '本局积分', at: [60, 578], size: [600, 32], align: 'center' }),
    scorelb: text({
      ...look.itemName,
      fontSize: 88,
      lineHeight: 96,
      at: [60, 614],
      size: [600, 96],
      align: 'center',
    }),
    hisLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 718, size: [320, 44] }),
    well: image('well', { at: [64, 792], size: [592, 212] }),
    contentLb: text({ ...look.section, at: [64, 814], size: [592, 34], align: 'center' }),
    list: list<GridCom>('Common/GridCom', { at: [80, 864], size: [560, 120], ...cells }),
    closeBtn: use<ComBtn1>('Common/ComBtn1', { at: [92, 1092], size: [200, 80], title: '关闭' }),
    nextBtn: use<ComBtn0>('Common/ComBtn0', { at: [308, 1092], size: [320, 80], title: '再来一局' }),
  },
});
