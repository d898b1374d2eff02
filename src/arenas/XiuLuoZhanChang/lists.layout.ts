/*
 * Lays out the dialogs for ranking, rewards, battle reports and achievements, together with the
 * rows that their lists are made of. A list finds its row by a path such as
 * 'XiuLuoZhanChang/ComXiuLuoZhanChangItem3', and the type beside it serves only the compiler, so
 * path, type and exported layout have to agree. Controllers decide what shows: the tab of a dialog
 * swaps whole lists, and c1 in a row swaps its buttons and labels. Frames, tabs and row parts come
 * from the ladder's lists, so a change there shows here too.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import { dialog, dialogTabs, foes, onOwn, place, placeRow, prizes, rows } from '../Ladder/ladderLists';
import type { ComXiuLuoZhanChangItem1 as Place } from './ComXiuLuoZhanChangItem1';
import type { ComXiuLuoZhanChangItem2 as Attack } from './ComXiuLuoZhanChangItem2';
import type { ComXiuLuoZhanChangItem3 as Band } from './ComXiuLuoZhanChangItem3';
import type { ComXiuLuoZhanChangItem9 as Achievement } from './ComXiuLuoZhanChangItem9';
import type { ComXiuLuoZhanChangItem13 as Defence } from './ComXiuLuoZhanChangItem13';

/**
 * Starts at 200 to leave room for the tabs. With a width of 624 both margins are 48, as 48 + 624 +
 * 48 = 720.
 */
const list1 = { ...rows, at: [48, 200] } as const;

/**
 * The player's own row uses the layout of the list's rows and stays below them: the list ends at
 * 100 + 776 = 876, the row starts at 888.
 */
export const XiuLuoZhanChangRankView = layout({
  size: [720, 1040],
  children: {
    baseBg: dialog('排行'),
    list_rank: list<Place>('XiuLuoZhanChang/ComXiuLuoZhanChangItem1', {
      ...rows,
      at: [48, 100],
      size: [624, 776],
    }),
    com_self: use<Place>('XiuLuoZhanChang/ComXiuLuoZhanChangItem1', { at: [48, 888] }),
  },
});

/**
 * The children after the spread win over parts of the same name in place, so their order matters.
 * The name ends at 224 + 220 = 444, just before the power picture at 452.
 */
export const ComXiuLuoZhanChangItem1 = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    txt_serverName: text({ ...look.label, ...onOwn, at: [224, 16] }),
    txt_name: text({
      ...look.section,
      ...onOwn,
      fontSize: 26,

      at: [224, 42],
      size: [220, 34],
    }),
    powerImg: image('power', { at: [452, 42] }),
    txt_num: text({ ...look.section, ...onOwn, at: [488, 41] }),
  },
});

/**
 * Both tabs build their list here, so daily and season bands lie in the same spot and differ only
 * in the page that shows them.
 */
const bands = (page: string) =>
  list<Band>('XiuLuoZhanChang/ComXiuLuoZhanChangItem3', { ...list1, size: [624, 576], show: { tab: page } });
/**
 * Sits 12 below the bands, which end at 200 + 576 = 776.
 */
const ownBand = (page: string) =>
  use<Band>('XiuLuoZhanChang/ComXiuLuoZhanChangItem3', { at: [48, 788], show: { tab: page } });

/**
 * The pages in show must be spelled as in the tab controller.
 */
export const XiuLuoZhanChangRawardView = layout({
  size: [720, 940],
  controllers: { tab: ['daily', 'season'] },
  children: {
    baseBg: dialog('奖励'),
    ...dialogTabs('tab', { btn_jinre: '每日奖励', btn_saiji: '赛季奖励' }),
    list_jinre: bands('daily'),
    com_jinre: ownBand('daily'),
    list_saiji: bands('season'),
    com_saiji: ownBand('season'),
  },
});

export const ComXiuLuoZhanChangItem3 = layout({ ...placeRow, children: prizes });

/**
 * Attacks and defences need separate lists because their rows differ: only a defence has a button
 * for revenge.
 */
export const XiuLuoZhanChangRecrodView = layout({
  size: [720, 1000],
  controllers: { tab: ['attacks', 'defences'] },
  children: {
    baseBg: dialog('战报'),
    ...dialogTabs('tab', { btn_jingong: '进攻', btn_fangshou: '防守' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 420, title: '暂无战报', hidden: true }),
    list_jingong: list<Attack>('XiuLuoZhanChang/ComXiuLuoZhanChangItem2', {
      ...list1,
      size: [624, 764],
      show: { tab: 'attacks' },
    }),
    list_fangshou: list<Defence>('XiuLuoZhanChang/ComXiuLuoZhanChangItem13', {
      ...list1,
      size: [624, 764],
      show: { tab: 'defences' },
    }),
  },
});

/**
 * Shared by both kinds of report. The result is centred in the row: 262 + 100 + 262 = 624.
 */
const battle = { ...foes, resultImg: loader({ at: [262, 56], size: [100, 60] }) };
const action = { size: [148, 60] } as const;

/**
 * With a single button, 238 on either side of its 148 centres it. A won defence moves its replay
 * button to the same spot.
 */
export const ComXiuLuoZhanChangItem2 = layout({
  size: [624, 216],
  children: {
    ...battle,
    btn_huifang: use<ComBtn1>('Common/ComBtn1', { ...action, at: [238, 144], title: '回放' }),
  },
});

/** A defence that was lost can be avenged. */
export const ComXiuLuoZhanChangItem13 = layout({
  size: [624, 216],
  controllers: { c1: ['lost', 'won'] },
  children: {
    ...battle,
    btn_huifang: use<ComBtn1>('Common/ComBtn1', {
      ...action,
      at: [152, 144],
      title: '回放',
      when: { c1: { won: { at: [238, 144] } } },
    }),
    btn_fuchou: use<ComBtn0>('Common/ComBtn0', {
      ...action,
      at: [324, 144],
      title: '复仇',
      show: { c1: 'lost' },
    }),
  },
});

/**
 * The label and the rank beside it are separate texts, so only txt_paiming has to be filled in.
 */
export const XiuLuoZhanChangChengJiuView = layout({
  size: [720, 940],
  children: {
    baseBg: dialog('成就'),
    bestLb: text({ ...look.body, text: '历史排名：', at: [264, 100] }),
    txt_paiming: text({ ...look.itemName, at: [388, 97] }),
    list_chengjiu: list<Achievement>('XiuLuoZhanChang/ComXiuLuoZhanChangItem9', {
      ...rows,
      at: [48, 148],
      size: [624, 756],
    }),
  },
});

/**
 * The button and the state label share the right edge, and c1 lets just one of them show. The
 * label reads as not reached while open, and changes its text and colour when taken.
 */
export const ComXiuLuoZhanChangItem9 = layout({
  size: [624, 112],
  controllers: { c1: ['ready', 'open', 'taken'] },
  children: {
    card: image('row', { fill: 0 }),
    txt_rank: text({ ...look.itemName, fontSize: 26, at: [24, 37], size: [170, 38] }),
    list_reward: goods([208, 18], 2),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', {
      right: 20,
      centerY: 0,
      size: [148, 72],
      title: '领取',
      show: { c1: 'ready' },
    }),
    stateLb: text({
      ...look.section,
      text: '未达成',
      right: 20,
      centerY: 0,
      size: [148, 32],
      align: 'center',
      show: { c1: ['open', 'taken'] },
      when: { c1: { taken: { text: '已领取', color: ColorUtil.GREEN } } },
    }),
  },
});
