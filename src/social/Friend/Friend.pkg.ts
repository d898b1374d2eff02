/*
 * Lays out the friend screen, its rows, and the dialog that ends friendships. FriendView has one
 * list for its four pages; on 'blocked' and 'requests', where nothing stands above it, the list
 * moves up from 408 to 328. The pages of tabCtrl run from 'blocked' to 'friends', the reverse of
 * the order in which the tab names are tabled. The two SysTabs switch serverCtrl by index, 0 for
 * 'own' and 1 for 'cross'. FriendDeleteView reuses the same rows, so a row's buttons depend on its
 * own c1, which code must set for each row. There, timeGro starts hidden and takes the paper and
 * list of times with it.
 */
import { foot, group, image, input, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { Frienditem as Row } from './Frienditem';

/**
 * The five figures differ in x alone and stand evenly about the middle of the 720 wide screen: 84,
 * 222, 360, 498 and 636, each 138 from the next. They are declared from the outside in, with the
 * middle one last and the panel after them. Where later children are drawn over earlier ones, this
 * puts the middle figure in front and lets the panel cover whatever reaches below 304. They are
 * untouchable, so they take no taps.
 */
const person = (x: number) =>
  use<UIRoleSpine>('Common/UIRoleSpine', { at: [x, 470], scale: 1.5, untouchable: true });
/**
 * Made to be spread into a child: onTab('friends') gives { show: { tabCtrl: ['friends'] } }.
 * Spreading doesn't merge, so a second `show` in the same child would replace this one whole. The
 * pages are plain strings, and a misspelt one isn't caught here. A child without it, such as the
 * list or emptyTip, is bound to no page; the foot buttons name three pages and so are missing on
 * 'blocked'.
 */
const onTab = (...pages: string[]) => ({ show: { tabCtrl: pages } });

/** Companions look over the paper with the lists. */
export const FriendView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['blocked', 'requests', 'others', 'friends'], serverCtrl: ['own', 'cross'] },
  children: {
    bg: loader({ left: 0, right: 0, top: -360, bottom: 0, fit: 'cover' }),
    person0: person(84),
    person1: person(636),
    person2: person(222),
    person3: person(498),
    person4: person(360),
    panel: use('Common/Panel', { left: 8, right: 8, top: 304, bottom: 108 }),
    channel: image('track', { at: [32, 328], size: [264, 68], ...onTab('friends') }),
    ownTab: use<SysTab>('Common/SysTab', {
      at: [38, 328],
      size: [126, 68],
      title: '本服',
      opens: { serverCtrl: 0 },
      ...onTab('friends'),
    }),
    crossTab: use<SysTab>('Common/SysTab', {
      at: [164, 328],
      size: [126, 68],
      title: '跨服',
      opens: { serverCtrl: 1 },
      ...onTab('friends'),
    }),
    countLb: text({ ...look.section, right: 164, top: 346, align: 'right', ...onTab('friends') }),
    heartImg: image('items/heart-red', { right: 112, top: 344, size: [36, 36], ...onTab('friends') }),
    pointLb: text({ ...look.section, at: [616, 346], ...onTab('friends') }),
    searchWell: image('well', { at: [32, 330], size: [488, 64], ...onTab('others') }),
    nameInput: input({
      ...look.body,
      at: [56, 342],
      size: [440, 40],
      hint: '请输入好友名称',
      hintColor: '#a08f6a',
      maxLength: 12,
      ...onTab('others'),
    }),
    searchBtn: use<ComBtn1>('Common/ComBtn1', {
      at: [536, 326],
      size: [152, 72],
      title: '搜索',
      ...onTab('others'),
    }),
    list: list<Row>('Friend/Frienditem', {
      left: 32,
      right: 32,
      top: 408,
      bottom: 220,
      rows: 'down',
      gap: 4,
      virtual: true,
      selection: 'none',
      when: { tabCtrl: { blocked: { at: [32, 328] }, requests: { at: [32, 328] } } },
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 600 }),
    ...foot({
      leftBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [56, 1068],
        size: [248, 80],
        ...onTab('requests', 'others', 'friends'),
      }),
      rightBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [328, 1068],
        size: [336, 80],
        ...onTab('requests', 'others', 'friends'),
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '好友' }),
  },
});

/**
 * The same for a row's c1, with a single page. addBtn and applyLb write out their `show` because
 * they depend on `applied` too: on 'other', 'no' shows the button and 'yes' the label in its
 * place. The width of the names follows the buttons of the page. For a friend they end at 128 +
 * 272 = 400, before getBtn at 408; for a request at 128 + 256 = 384, before rejectBtn at 656 - 148
 * - 112 = 396; otherwise at 488, before addBtn at 500.
 */
const inPage = (page: string) => ({ show: { c1: page } });

/** A player, and what can be done with him. */
export const Frienditem = layout({
  size: [656, 124],
  controllers: { c1: ['friend', 'other', 'request', 'blocked', 'leaving'], applied: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { left: 16, centerY: -2 }),
    names: listOf(
      {
        at: [128, 8],
        size: [360, 40],
        rows: 'line',
        gap: 8,
        when: { c1: { friend: { size: [272, 40] }, request: { size: [256, 40] } } },
      },
      {
        jinhuaImg: loader({ size: [36, 36] }),
        nameLb: text({ ...look.section, lineHeight: 40 }),
        titleComp: use<TitleComp>('Common/TitleComp', { size: [118, 40], untouchable: true }),
      },
    ),
    guildLb: text({ ...look.body, at: [128, 48] }),
    condition: listOf(
      { at: [128, 82], size: [276, 34], rows: 'line', gap: 8 },
      {
        powerImg: image('power', { size: [32, 32] }),
        powerLb: text({ ...look.body }),
        timeLb: text({ ...look.body }),
      },
    ),
    getBtn: use<ThingBtn>('Common/ThingBtn', {
      at: [408, 16],
      scale: 80 / 88,
      icon: 'items/heart-red',
      ...inPage('friend'),
    }),
    sendBtn: use<ThingBtn>('Common/ThingBtn', {
      at: [484, 16],
      scale: 80 / 88,
      icon: 'items/giftbox',
      ...inPage('friend'),
    }),
    chatBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [560, 21],
      icon: 'function-chat',
      ...inPage('friend'),
    }),
    addBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      centerY: 0,
      size: [136, 72],
      title: '添加',
      show: { c1: 'other', applied: 'no' },
    }),
    applyLb: text({
      ...look.section,
      text: '已申请',
      right: 52,
      centerY: 0,
      show: { c1: 'other', applied: 'yes' },
    }),
    rejectBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 148,
      centerY: 0,
      size: [112, 68],
      title: '拒绝',
      ...inPage('request'),
    }),
    argeeBtn: use<ComBtn0>('Common/ComBtn0', {
      right: 20,
      centerY: 0,
      size: [112, 68],
      title: '同意',
      ...inPage('request'),
    }),
    deleteBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      centerY: 0,
      size: [136, 72],
      title: '移除',
      ...inPage('blocked'),
    }),
    gouBtn: use<UIButton>('Common/CheckBox', { right: 28, centerY: 0, size: [56, 56], ...inPage('leaving') }),
  },
});

/** A time of absence to choose. */
export const TimeItem = layout({
  kind: 'button',
  size: [240, 56],
  children: { title: text({ ...look.body, left: 0, right: 0, top: 11, align: 'center' }) },
});

/** Ends friendships with those who have long been away. */
export const FriendDeleteView = layout({
  size: [704, 1060],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '删除好友' }),
    countLb: text({ ...look.section, at: [40, 124] }),
    chooseBtn: use<ComBtn1>('Common/ComBtn1', { at: [424, 104], size: [240, 72] }),
    list: list<Row>('Friend/Frienditem', {
      at: [24, 192],
      size: [656, 712],
      rows: 'down',
      gap: 4,
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 460, title: '无符合筛选条件的好友' }),
    deleteBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 52, size: [280, 80], title: '删除' }),
    timeGro: group({ hidden: true }),
    timePaper: image('pop', { at: [416, 172], size: [256, 264], group: 'timeGro' }),
    timeList: list<UIButton>('Friend/TimeItem', {
      at: [424, 188],
      size: [240, 232],
      rows: 'down',
      group: 'timeGro',
    }),
  },
});
