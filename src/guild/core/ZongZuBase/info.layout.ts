/*
 * Describes the guild's information screen: a frame with emblem, power and level, three tabs for
 * members, applications and log, and the rows of their lists. The tabs are as large as the frame
 * and lie over it, so their parts are placed to fit between those of ZongZuMainInfo. Shared
 * constants keep lists and buttons of the tabs at the same height, and player builds the common
 * part of two kinds of row.
 */
import { foot, image, layout, list, listOf, loader, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import type { TitledBar } from './hall.layout';
import type { ZongZuLogItem as Entry } from './ZongZuLogItem';
import type { ZongZuMemberItem as Member } from './ZongZuMemberItem';
import type { ZongZuShItem as Applicant } from './ZongZuShItem';

/**
 * The bar ends at 120 + 360 = 480. The rest of that line is left to the tabs, which put the member
 * count or the check box there; the check box begins at 720 - 24 - 168 = 528.
 */
export const ZongZuMainInfo = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['members', 'review', 'log'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族信息' }),
    halo: image('halo', { at: [188, 84], size: [344, 344] }),
    emblem: loader({ at: [266, 152], size: [188, 188] }),
    renameBt: use<IconBtn1>('Common/IconBtn1', { at: [36, 216], title: '改名', icon: 'guild-rename' }),
    rewardBt: use<ThingBtn>('Common/ThingBtn', {
      right: 36,
      top: 212,
      title: '等级奖励',
      icon: 'guild-rewards',
    }),
    plate: image('plate', { at: [260, 346], size: [200, 44] }),
    power: listOf(
      { at: [260, 353], size: [200, 30], rows: 'line', align: 'middle', gap: 6 },
      {
        mark: image('power', { size: [28, 28] }),
        lb: text({ ...look.cream, lineHeight: 30, bold: true }),
      },
    ),
    panel: use('Common/Panel', { left: 8, right: 8, top: 400, bottom: 108 }),
    levelLb: text({ ...look.section, at: [40, 430] }),
    expBar: use<TitledBar>('Common/BarCom0', { at: [120, 430], size: [360, 32] }),
  },
});

/**
 * The margins leave 720 - 64 = 656, which is the width of the rows. At the designed height the
 * list runs from 476 to 1056, or 580: five rows of 110 with a gap of 6 take 574.
 */
const rows = {
  left: 32,
  right: 32,
  top: 476,
  bottom: 224,
  rows: 'down',
  gap: 6,
  selection: 'none',
} as const;

/**
 * The top comes to 1280 - 138 - 72 = 1070, the same as for the buttons of the member tab and 14
 * below the list.
 */
const answer = { bottom: 138, size: [192, 72] } as const;

/**
 * Refers to the page leader of ChildZongZuMember; the jobCtrl of ZongZuMemberItem has other pages,
 * so this cannot be used there.
 */
const forLeaders = { show: { jobCtrl: 'leader' } } as const;

/**
 * For leaders three buttons fill the line from 40 to 680 with gaps of 16. For a plain member two
 * of them vanish, and the button to leave moves to 264, the middle, as (720 - 192) / 2.
 */
export const ChildZongZuMember = layout({
  size: [720, 1280],
  controllers: { jobCtrl: ['leader', 'member'] },
  children: {
    countLb: text({ ...look.body, right: 40, top: 429 }),
    list: list<Member>('ZongZuBase/ZongZuMemberItem', { ...rows, virtual: true }),
    ...foot({
      leaveBt: use<ComBtn1>('Common/ComBtn1', {
        at: [40, 1070],
        size: [192, 72],
        title: '退出宗族',
        when: { jobCtrl: { member: { at: [264, 1070] } } },
      }),
      inviteBt: use<ComBtn1>('Common/ComBtn1', {
        at: [248, 1070],
        size: [192, 72],
        title: '邀请',
        ...forLeaders,
      }),
      recruitBt: use<ComBtn0>('Common/ComBtn0', {
        at: [456, 1070],
        size: [224, 72],
        title: '招募',
        ...forLeaders,
      }),
    }),
  },
});

/** Head, name and title of a player, and his power; so much room is left for them. */
const player = (room: number) => ({
  card: image('row', { fill: 0 }),
  head: use<HeadCom>('Common/HeadCom', { at: [12, 4] }),
  names: listOf(
    { at: [128, 12], size: [room - 128, 40], rows: 'line', gap: 10 },
    {
      nameLb: text({ ...look.itemName, fontSize: 26 }),
      titleComp: use<TitleComp>('Common/TitleComp', { size: [118, 40] }),
    },
  ),
  powerImg: image('power', { at: [128, 60] }),
  powerLb: text({ ...look.body, at: [164, 57] }),
});

/**
 * The keys must be page names of the jobCtrl below. The page memb has no entry, so it keeps the
 * text that the label starts with.
 */
const job = {
  zuzhang: { text: '族长' },
  fu_zuzhang: { text: '副族长' },
  zhanglao: { text: '长老' },
};

/**
 * The names may run up to 488, which leaves the right end of the row to the state. The badge lies
 * over the lower part of the head, hence its place after the head among the children.
 */
export const ZongZuMemberItem = layout({
  kind: 'button',
  size: [656, 110],
  controllers: { jobCtrl: ['memb', 'zuzhang', 'fu_zuzhang', 'zhanglao'] },
  children: {
    ...player(488),
    badge: image('badge', { at: [18, 78], size: [84, 30] }),
    jobLb: text({
      ...look.label,
      text: '成员',
      at: [18, 79],
      size: [84, 28],
      align: 'center',
      when: { jobCtrl: job },
    }),
    giveLb: text({ ...look.body, at: [284, 57] }),
    stateLb: text({ ...look.body, right: 24, top: 16 }),
  },
});

/**
 * The size given after the spread replaces the one in answer, so accepting gets 224 and refusing
 * keeps 192.
 */
export const ChildZongZuShenHe = layout({
  size: [720, 1280],
  children: {
    autoBt: use<UIButton>('Common/CheckBox', { right: 24, top: 418, size: [168, 56], title: '自动通过' }),
    list: list<Applicant>('ZongZuBase/ZongZuShItem', { ...rows, virtual: true }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 640, title: '暂无申请' }),
    refuseBt: use<ComBtn1>('Common/ComBtn1', { ...answer, left: 120, title: '全部拒绝' }),
    acceptBt: use<ComBtn0>('Common/ComBtn0', { ...answer, right: 120, size: [224, 72], title: '全部同意' }),
  },
});

/**
 * The names stop at 392, 12 before the buttons. These take 108 + 16 + 108 = 232 and end at 636,
 * and 27 centres their height of 56 in the row of 110.
 */
export const ZongZuShItem = layout({
  size: [656, 110],
  children: {
    ...player(392),
    ...row(
      { at: [404, 27], gap: 16 },
      {
        refuseBt: use<ComBtn1>('Common/ComBtn1', { size: [108, 56], title: '拒绝' }),
        acceptBt: use<ComBtn0>('Common/ComBtn0', { size: [108, 56], title: '同意' }),
      },
    ),
  },
});

/**
 * No buttons stand below the log, so its list replaces the bottom of 224 with 136 and gains 88 in
 * height.
 */
export const ChildZongZuLog = layout({
  size: [720, 1280],
  children: { list: list<Entry>('ZongZuBase/ZongZuLogItem', { ...rows, bottom: 136, virtual: true }) },
});

/**
 * The content accepts markup, so a text put into it is read for tags. It ends at 184 + 456 = 640,
 * 16 before the edge.
 */
export const ZongZuLogItem = layout({
  size: [656, 60],
  children: {
    card: image('row', { fill: 0 }),
    timeLb: text({ ...look.small, at: [20, 16] }),
    contentLb: text({ ...look.body, markup: true, at: [184, 13], size: [456, 34] }),
  },
});
