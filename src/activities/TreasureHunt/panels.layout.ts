/*
 * Lays out the side windows of the hunt and their rows: recharge, tasks, pass, gifts and ranking.
 * The first three stand on the shared eventPlace at full height, the other two are dialogs 1000
 * high. Lists name their rows by a string such as TreasureHunt/TreasureHuntZlItem, which has to
 * match the name exported here. The pages of the controllers are set by name in the item and view
 * classes, so both sides change together.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRow } from '@/shop/LeijiChongZhi/goals.layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import { goods, line, tabs } from '@/ui/widgets/parts';
import { eventPlace } from '../container/eventPlace.layout';
import { stepCell, stepCells, stepGoal } from '../container/passStep.layout';
import type { TreasureHuntGiftItem1 as Floor } from './TreasureHuntGiftItem1';
import type { TreasureHuntRankItem as Place } from './TreasureHuntRankItem';
import type { TreasureHuntRechargeItem as Goal } from './TreasureHuntRechargeItem';
import type { TreasureHuntTaskItem as Task } from './TreasureHuntTaskItem';
import type { TreasureHuntZlItem as Step } from './TreasureHuntZlItem';

/**
 * Leaves 32 on both sides of the 720 wide window: 32 + 656 = 688. The list ends at 568 + 556 =
 * 1124.
 */
const onPaper = { ...rows, at: [32, 568], size: [656, 556] } as const;

/**
 * The list hangs in the foot block while eventPlace fills the rest, so the panel's own parts are
 * just the rows.
 */
export const TreasureHuntRechargeView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({ list: list<Goal>('TreasureHunt/TreasureHuntRechargeItem', onPaper) }),
  },
});

/**
 * Same frame and list area as the recharge window; what differs is the row.
 */
export const TreasureHuntTaskView = layout({
  size: [720, 1280],
  children: { ...eventPlace, ...foot({ list: list<Task>('TreasureHunt/TreasureHuntTaskItem', onPaper) }) },
});

/**
 * One row layout under two names, since both items fill the same kind of goal row. A change to
 * goalRow shows in both windows.
 */
export { goalRow as TreasureHuntRechargeItem, goalRow as TreasureHuntTaskItem };

/**
 * The list ends at 1038 and the claim button at 1124, the same lower edge as the lists of the
 * other two panels. buyGro gathers the icon, the bonus and the price button, so that the view can
 * hide the offer with one flag.
 */
export const TreasureHuntZlView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({
      floorLb: text({ ...look.section, at: [40, 572] }),
      buyGro: group(),
      loader_vip: loader({ at: [420, 572], size: [32, 32], group: 'buyGro' }),
      lab_exp: text({ ...look.section, at: [456, 572], group: 'buyGro' }),
      jinjieBtn: use<ComBtn1>('Common/ComBtn1', { at: [544, 556], size: [144, 64], group: 'buyGro' }),
      list: list<Step>('TreasureHunt/TreasureHuntZlItem', { ...rows, at: [32, 628], size: [656, 410] }),
      getBtn: use<ComBtn0>('Common/ComBtn0', { at: [200, 1048], size: [320, 76], title: '一键领取' }),
    }),
  },
});

/**
 * Starts on "reached"; setData turns it to "ahead" for floors still to come.
 */
export const TreasureHuntZlItem = layout({
  size: [656, 94],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    paper: image('row', { fill: 0 }),
    scoreLb: stepGoal(112),
    grid1: stepCell(160),
    list: stepCells(300),
  },
});

/**
 * Ends at 196 + 716 = 912, just above the time label of the gift window at 920.
 */
const inDialog = { ...rows, at: [32, 196], size: [656, 716] } as const;

/**
 * The two lists lie in the same area and tabCtrl shows one at a time. The gift list narrows
 * inDialog to 612, with 54 on both sides; its own values have to follow the spread to win. The
 * time label belongs to no page and stays on both.
 */
export const TreasureHuntGiftView = layout({
  size: [720, 1000],
  controllers: { tabCtrl: ['gifts', 'floors'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { at: [8, 0], size: [704, 1000], title: '寻宝奖励' }),
    ...tabs(100, 'tabCtrl', { giftTab: '礼包', floorTab: '层数奖励' }),
    list: list<PackRow>('Common/PackRow', {
      ...inDialog,
      at: [54, 196],
      size: [612, 716],
      show: { tabCtrl: 'gifts' },
    }),
    timeLb: text({ ...look.small, at: [160, 920], size: [400, 28], align: 'center' }),
    list1: list<Floor>('TreasureHunt/TreasureHuntGiftItem1', { ...inDialog, show: { tabCtrl: 'floors' } }),
  },
});

/** Beside the rewards, which stand below the title. */
const action = { ...line.action, centerY: 18 } as const;

/**
 * getBtn and goBtn share one place, as c1 never shows both. A reward can still be chosen while the
 * floor is open or ready, but not once claimed. The grid is shrunk from 112 to 76 about its
 * centre, hence the offset of 18: 226 + 56 and 244 + 38 both give 282, so it lies exactly on the
 * empty cell.
 */
export const TreasureHuntGiftItem1 = layout({
  size: [656, 148],
  controllers: { c1: ['open', 'ready', 'claimed'], c2: ['empty', 'chosen'] },
  children: {
    paper: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, at: [24, 12] }),
    rewardList: goods([24, 54], 2),
    plus: image('cell-empty', { at: [244, 54], size: [76, 76], show: { c2: 'empty' } }),
    grid: use<GridComStatue>('Common/GridComStatue', {
      at: [226, 36],
      scale: 76 / 112,
      show: { c2: 'chosen' },
    }),
    selectBtn: use<ComBtn1>('Common/ComBtn1', {
      at: [336, 62],
      size: [128, 60],
      title: '选大奖',
      show: { c1: ['open', 'ready'] },
    }),
    getBtn: use<ComBtn0>('Common/ComBtn0', { ...action, title: '领取', show: { c1: 'ready' } }),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...action, title: '前往', show: { c1: 'open' } }),
    overLb: text({ ...line.claimed, centerY: 18, show: { c1: 'claimed' } }),
  },
});

/**
 * One list serves both tabs, so the view has to fill it again when c1 changes. The own row uses
 * the same item and stands 12 below the list, which ends at 196 + 652 = 848.
 */
export const TreasureHuntRankView = layout({
  size: [720, 1000],
  controllers: { c1: ['ranks', 'rewards'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { at: [8, 0], size: [704, 1000], title: '寻宝排行' }),
    ...tabs(100, 'c1', { rankTab: '排行榜', rewardTab: '排行奖励' }),
    list: list<Place>('TreasureHunt/TreasureHuntRankItem', { ...rows, at: [32, 196], size: [656, 652] }),
    myItem: use<Place>('TreasureHunt/TreasureHuntRankItem', { at: [32, 860] }),
  },
});

export { KunLunRanItem as TreasureHuntRankItem } from '../KunLun/tasks.layout';
