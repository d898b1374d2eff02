/*
 * Describes the ranking, record and tier reward dialogs with their rows, and the screen of the
 * season's pass. Frames, tabs and common row parts come from the ladder's shared lists, so a
 * change there shows here too. Each list names its row by path, matching an export in this file,
 * and the type import gives the row's class. Controllers named c1 switch the tabs of the ranking
 * and the states of a tier reward.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import { dialog, dialogTabs, onOwn, pastBattle, place, placeRow, prizes, rows } from '../Ladder/ladderLists';
import type { ComDianFengDuiJueItem1 as Place } from './ComDianFengDuiJueItem1';
import type { ComDianFengDuiJueItem2 as TierPrize } from './ComDianFengDuiJueItem2';
import type { ComDianFengDuiJueItem4 as Match } from './ComDianFengDuiJueItem4';
import type { ComDianFengDuiJueItem10 as PlacePrize } from './ComDianFengDuiJueItem10';
import { tierLine } from './tierLine';

/**
 * Ties a child to the tab of places; bands does the same for the prizes. Both lists fill the same
 * area, so without these they would cover each other.
 */
const ranks = { show: { c1: 'ranks' } } as const;
const bands = { show: { c1: 'prizes' } } as const;

/**
 * The lists end at 200 + 676 = 876, and the player's own row stays fixed below them at 888,
 * outside the scrolled area.
 */
export const DianFengDuiJueRankView = layout({
  size: [720, 1040],
  controllers: { c1: ['ranks', 'prizes'] },
  children: {
    baseBg: dialog('排行'),
    ...dialogTabs('c1', { btn_rank: '排行', btn_reward: '奖励' }),
    list_rank: list<Place>('DianFengDuiJue/ComDianFengDuiJueItem1', {
      ...rows,
      ...ranks,
      at: [48, 200],
      size: [624, 676],
    }),
    com_self: use<Place>('DianFengDuiJue/ComDianFengDuiJueItem1', { ...ranks, at: [48, 888] }),
    list_reward: list<PlacePrize>('DianFengDuiJue/ComDianFengDuiJueItem10', {
      ...rows,
      ...bands,
      at: [48, 200],
      size: [624, 676],
    }),
    com_selfReward: use<PlacePrize>('DianFengDuiJue/ComDianFengDuiJueItem10', { ...bands, at: [48, 888] }),
  },
});

/**
 * In the name, later keys win: onOwn may override look.section, and the font size of 26 overrides
 * both.
 */
export const ComDianFengDuiJueItem1 = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    txt_name: text({
      ...look.section,
      ...onOwn,
      fontSize: 26,

      at: [224, 39],
      size: [180, 34],
    }),
    tier: tierLine({ at: [396, 38], size: [220, 36] }),
  },
});

export const ComDianFengDuiJueItem10 = layout({ ...placeRow, children: prizes });

/**
 * The empty tip starts hidden, so it has to be shown explicitly when there are no records.
 */
export const DianFengDuiJueRecordView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('战报'),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 400, title: '暂无战报', hidden: true }),
    list_record: list<Match>('DianFengDuiJue/ComDianFengDuiJueItem4', {
      ...rows,
      at: [48, 104],
      size: [624, 860],
    }),
  },
});

export const ComDianFengDuiJueItem4 = layout(pastBattle);

export const DianFengDuiJueTaskView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('段位奖励'),
    list_task: list<TierPrize>('DianFengDuiJue/ComDianFengDuiJueItem2', {
      ...rows,
      at: [48, 104],
      size: [624, 860],
    }),
  },
});

/**
 * One place for both buttons and the claimed label, of which c1 shows one at a time. It begins at
 * 624 - 20 - 148 = 456, so the description, ending at 444, keeps clear of it.
 */
const action = { right: 20, centerY: 0, size: [148, 72] } as const;

/**
 * The label spreads action first and then sets its own height of 32; in the other order it would
 * get the buttons' 72. The red dot shares the ready page with the claim button.
 */
export const ComDianFengDuiJueItem2 = layout({
  size: [624, 148],
  controllers: { c1: ['ready', 'open', 'taken'] },
  children: {
    card: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [24, 14], size: [420, 32] }),
    list_reward: goods([20, 58], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...action, title: '领取', show: { c1: 'ready' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...action, title: '前往', show: { c1: 'open' } }),
    takenLb: text({
      ...look.section,
      ...action,
      size: [148, 32],
      text: '已领取',
      color: ColorUtil.GREEN,
      align: 'center',
      show: { c1: 'taken' },
    }),
    redImg: image('dot', { right: 14, top: 28, show: { c1: 'ready' } }),
  },
});

/** The season's pass. */
export const DianFengDuiJueZhanLingView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    countLb: text({ ...look.body, text: '累计挑战', at: [512, 308] }),
    txt_count: text({ ...look.section, at: [616, 309] }),
  },
});
