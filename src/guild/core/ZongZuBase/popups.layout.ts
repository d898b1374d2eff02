/*
 * Lays out the popups about guilds and the rows of their lists: the guild list, invitations,
 * candidates, level rewards and the change of name. Each popup puts its parts on the dialog made
 * by frame, and the list popups name the layout of their row by its path. The popups share rows
 * and answer, so a change to one of these constants moves the parts of several popups at once.
 * Rows with more than one state have a controller, whose page decides which of the parts with a
 * show entry can be seen.
 */
import { image, input, layout, list, loader, row, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ZongZuListItem as Guild } from './ZongZuListItem';
import type { ZongZuRewardItem as Reward } from './ZongZuRewardItem';
import type { ZongZuSyItem as Invitation } from './ZongZuSyItem';
import type { ZongZuYqItem as Candidate } from './ZongZuYqItem';

/**
 * With fill 0 the dialog takes the size of the popup around it, so each popup states its size just
 * once.
 */
const frame = (title: string) => use<UILabel>('Common/DialogComp', { fill: 0, title });

/**
 * Margins of 24 leave 656 - 48 = 608, which is exactly the width of the row layouts. The bottom is
 * missing here because it depends on whether buttons stand below the list.
 */
const rows = { left: 24, right: 24, top: 112, rows: 'down', gap: 8, selection: 'none' } as const;

/**
 * The buttons reach up to 44 + 72 = 116 from the bottom edge, so a list above them needs a larger
 * bottom; those here use 140 and keep 24 free.
 */
const answer = { bottom: 44, size: [216, 72] } as const;

export const ZongZuList = layout({
  size: [656, 952],
  children: {
    baseBg: frame('宗族列表'),
    list: list<Guild>('ZongZuBase/ZongZuListItem', { ...rows, bottom: 40, virtual: true }),
  },
});

export const ZongZuListItem = layout({
  size: [608, 130],
  children: {
    card: image('row', { fill: 0 }),
    emblem: loader({ at: [16, 9], size: [112, 112] }),
    nameLb: text({ ...look.itemName, at: [148, 20] }),
    leaderLb: text({ ...look.body, right: 24, top: 24 }),
    levelLb: text({ ...look.body, at: [148, 72] }),
    countLb: text({ ...look.body, at: [272, 72] }),
    powerImg: image('power', { at: [436, 75] }),
    powerLb: text({ ...look.body, at: [472, 72] }),
  },
});

/**
 * The list is 800 - 112 - 140 = 548 high, enough for four rows: 4 * 130 + 3 * 8 = 544.
 */
export const ZongZuShouYao = layout({
  size: [656, 800],
  children: {
    baseBg: frame('宗族邀请'),
    list: list<Invitation>('ZongZuBase/ZongZuSyItem', { ...rows, bottom: 140, virtual: true }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 280, title: '暂无邀请' }),
    refuseBt: use<ComBtn1>('Common/ComBtn1', { ...answer, left: 88, title: '全部拒绝' }),
    acceptBt: use<ComBtn0>('Common/ComBtn0', { ...answer, right: 88, title: '全部同意' }),
  },
});

/**
 * The name needs its fixed width: it ends at 148 + 200 = 348, just before the buttons at 352.
 * These take 108 + 16 + 108 = 232 and end at 584, which leaves the usual 24 on the right. The
 * result of row is spread, so both buttons are children of the item itself.
 */
export const ZongZuSyItem = layout({
  size: [608, 130],
  children: {
    card: image('row', { fill: 0 }),
    emblem: loader({ at: [16, 9], size: [112, 112] }),
    nameLb: text({ ...look.itemName, at: [148, 24], size: [200, 38] }),
    powerImg: image('power', { at: [148, 73] }),
    powerLb: text({ ...look.body, at: [184, 70] }),
    ...row(
      { at: [352, 37], gap: 16 },
      {
        refuseBt: use<ComBtn1>('Common/ComBtn1', { size: [108, 56], title: '拒绝' }),
        acceptBt: use<ComBtn0>('Common/ComBtn0', { size: [108, 56], title: '同意' }),
      },
    ),
  },
});

export const ZongZuYaoQing = layout({
  size: [656, 880],
  children: {
    baseBg: frame('邀请成员'),
    list: list<Candidate>('ZongZuBase/ZongZuYqItem', { ...rows, bottom: 140 }),
    otherBt: use<ComBtn1>('Common/ComBtn1', { ...answer, left: 88, title: '换一批' }),
    inviteBt: use<ComBtn0>('Common/ComBtn0', { ...answer, right: 88, title: '一键邀请' }),
  },
});

/**
 * The button and the label belong to different pages of statusCtrl, so a candidate shows one or
 * the other and never both.
 */
export const ZongZuYqItem = layout({
  size: [608, 96],
  controllers: { statusCtrl: ['open', 'invited'] },
  children: {
    card: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, at: [24, 12] }),
    levelLb: text({ ...look.body, at: [24, 50] }),
    powerImg: image('power', { at: [124, 53] }),
    powerLb: text({ ...look.body, at: [160, 50] }),
    stateLb: text({ ...look.body, at: [344, 30] }),
    inviteBt: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      top: 20,
      size: [120, 56],
      title: '邀请',
      show: { statusCtrl: 'open' },
    }),
    invitedLb: text({ ...look.section, text: '已邀请', right: 40, top: 32, show: { statusCtrl: 'invited' } }),
  },
});

export const ZongZuReward = layout({
  size: [656, 952],
  children: {
    baseBg: frame('等级奖励'),
    list: list<Reward>('ZongZuBase/ZongZuRewardItem', { ...rows, bottom: 40, virtual: true }),
  },
});

/**
 * Each of the three pages shows one part on the right. The goods end at 20 + 380 = 400 and the
 * button starts at 608 - 24 - 144 = 440, so a wider list soon runs into it.
 */
export const ZongZuRewardItem = layout({
  size: [608, 180],
  controllers: { stateCtrl: ['toCome', 'claimable', 'claimed'] },
  children: {
    card: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, at: [24, 12] }),
    list: list<GridCom>('Common/GridCom', {
      at: [20, 52],
      size: [380, 116],
      rows: 'across',
      gap: 8,
      selection: 'none',
    }),
    toComeLb: text({ ...look.body, text: '未达成', right: 60, top: 92, show: { stateCtrl: 'toCome' } }),
    claimBt: use<ComBtn0>('Common/ComBtn0', {
      right: 24,
      top: 72,
      size: [144, 72],
      title: '领取',
      show: { stateCtrl: 'claimable' },
    }),
    claimedLb: text({ ...look.section, text: '已领取', right: 60, top: 92, show: { stateCtrl: 'claimed' } }),
  },
});

/**
 * The well and the input both take this box, so the typed text stays within its background. It is
 * centred: 64 + 432 + 64 = 560.
 */
const field = { at: [64, 128], size: [432, 60] } as const;

export const ZongZuChangeName = layout({
  size: [560, 400],
  children: {
    baseBg: frame('宗族改名'),
    well: image('well', field),
    nameInput: input({
      ...look.section,
      ...field,
      align: 'center',
      verticalAlign: 'middle',
      hint: '请输入宗族名称',
      hintColor: '#a08f6a',
    }),
    costLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 212 }),
    cancelBt: use<ComBtn1>('Common/ComBtn1', { left: 64, bottom: 48, size: [200, 72], title: '取消' }),
    okBt: use<ComBtn0>('Common/ComBtn0', { right: 64, bottom: 48, size: [200, 72], title: '确定' }),
  },
});
