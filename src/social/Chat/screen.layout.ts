/*
 * Declares the chat screen and its smaller parts as plain layout data. Controllers do the
 * switching: a child with `show` is seen on the named pages, and `when` overrides its properties
 * there, so code selects a page and need not hide children one by one. Paths such as
 * 'Chat/ChatTab' or 'Chat/RemoveBtn' refer to layouts by their export name, so renaming an export
 * means changing the path as well. In ChatGangHelpComp three children share one spot at x 368 to
 * 396, and c1 shows one of them or, on 'asked', none.
 */
import { foot, image, input, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom } from '@/ui/widgets/frames/FrameCom';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { ChatGangHelpComp as Aid } from './ChatGangHelpComp';
import type { ChatHead as Partner } from './ChatHead';
import type { ChatItem } from './ChatItem';
import type { ChatSysItem } from './ChatSysItem';
import type { ChatTab as Tab } from './ChatTab';
import type { EmojiBtn as Emoji } from './EmojiBtn';

/**
 * Common to the three message lists, which add their own `top`. The side margins leave 720 - 24 -
 * 24 = 672, which is exactly the width of the rows, and `bottom` ends the lists at 1280 - 140 =
 * 1140, just above the face button at 1152. `as const` keeps 'down' and 'none' as literal types
 * when the object is spread.
 */
const lines = {
  left: 24,
  right: 24,
  bottom: 140,
  rows: 'down',
  gap: 12,
  padding: [0, 8],
  selection: 'none',
  virtual: true,
} as const;

/**
 * One message list at most is seen at a time: sysList on 'system', list on 'open', lowerList on
 * 'guild' and 'private'. The last starts at 368 instead of 220, because the help card ends at 212
 * + 144 = 356 and the row of heads at 212 + 140 = 352. On 'alone' there is no list, just the
 * button to join. The tabs, emptyTip and the foot are bound to no page, so hiding them is left to
 * code.
 */
export const ChatView = layout({
  size: [720, 1280],
  controllers: { pageCtrl: ['system', 'open', 'guild', 'alone', 'private'] },
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 0, bottom: 0, title: '聊天' }),
    channel: image('track', { at: [32, 124], size: [656, 80] }),
    tabList: list<Tab>('Chat/ChatTab', { at: [40, 124], size: [640, 80], rows: 'across' }),
    sysList: list<ChatSysItem>('Chat/ChatSysItem', { ...lines, top: 220, show: { pageCtrl: 'system' } }),
    list: list<ChatItem>('Chat/ChatItem', { ...lines, top: 220, show: { pageCtrl: 'open' } }),
    lowerList: list<ChatItem>('Chat/ChatItem', {
      ...lines,
      top: 368,
      show: { pageCtrl: ['guild', 'private'] },
    }),
    helpComp: use<Aid>('Chat/ChatGangHelpComp', { at: [32, 212], show: { pageCtrl: 'guild' } }),
    headList: list<Partner>('Chat/ChatHead', {
      at: [32, 212],
      size: [656, 140],
      rows: 'across',
      gap: 8,
      virtual: true,
      show: { pageCtrl: 'private' },
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 520 }),
    btnJoin: use<ComBtn0>('Common/ComBtn0', {
      centerX: 0,
      top: 728,
      size: [240, 72],
      title: '加入宗族',
      show: { pageCtrl: 'alone' },
    }),
    ...foot({
      btnFace: use<UIButton>('Chat/FaceBtn', { at: [32, 1152] }),
      well: image('well', { at: [120, 1160], size: [384, 64] }),
      input: input({
        ...look.body,
        at: [140, 1160],
        size: [344, 64],
        verticalAlign: 'middle',
        hint: '请输入聊天内容',
        hintColor: '#a08f6a',
      }),
      btnSend: use<ComBtn0>('Common/ComBtn0', { at: [520, 1156], size: [168, 72], title: '发送' }),
    }),
  },
});

/**
 * The keys are also the pages of the tab's `state` controller, after 'system': Object.keys keeps
 * their order, so 'cross' is page 1 and 'private' page 4. Moving or inserting a key renumbers the
 * pages. 'system' has no entry here, as the label's own text already serves it.
 */
const titles = {
  cross: { text: '跨服' },
  world: { text: '世界' },
  guild: { text: '宗族' },
  private: { text: '私聊' },
};

/** A channel. */
export const ChatTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [128, 80],
  pivot: [0.5, 0.5],
  controllers: {
    selected: ['no', 'yes'],
    state: ['system', ...(Object.keys(titles) as (keyof typeof titles)[])],
  },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    nameLb: text({
      ...look.tab,
      text: '系统',
      color: CREAM,
      fill: 0,
      align: 'center',
      verticalAlign: 'middle',
      when: { state: titles, selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 0, top: -4, hidden: true }),
  },
});

/**
 * Its centre is level with the rest of the input row: 1152 + 40 = 1192, as for the well (1160 +
 * 32) and the send button (1156 + 36). A new size needs a new position in ChatView.
 */
export const FaceBtn = layout({
  kind: 'button',
  size: [80, 80],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { fill: -4 }),
    face: image('Chat/1', { centerX: 0, centerY: 0, size: [50, 50] }),
  },
});

/** A partner of private conversations; the last one looks for more. */
export const ChatHead = layout({
  kind: 'button',
  toggle: 'radio',
  size: [112, 140],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], kindCtrl: ['partner', 'add'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    head: use<HeadCom>('Common/HeadCom', { at: [8, 8], untouchable: true, show: { kindCtrl: 'partner' } }),
    disc: image('disc', { at: [16, 12], size: [80, 80], show: { kindCtrl: 'add' } }),
    plus: image('plus', { at: [36, 32], size: [40, 40], show: { kindCtrl: 'add' } }),
    nameLb: text({
      ...look.label,
      at: [4, 106],
      size: [104, 28],
      align: 'center',
    }),
    btnDel: use<UIButton>('Chat/RemoveBtn', { at: [72, 0], show: { kindCtrl: 'partner' } }),
    redImg: image('dot', { at: [0, 0], hidden: true }),
  },
});

/**
 * Sits in the upper right corner of a ChatHead: 72 + 40 = 112, the full width of the head. It is
 * shown for a 'partner' alone, so the 'add' entry can't be removed.
 */
export const RemoveBtn = layout({
  kind: 'button',
  size: [40, 40],
  pivot: [0.5, 0.5],
  children: { face: image('close', { fill: 0 }) },
});

/**
 * The list holds the 21 emoji exactly: 7 × 88 = 616 across and 3 × 88 = 264 down, with a margin of
 * 20 on each side. More emoji than EMOJI_COUNT has now would need a fourth row and a taller paper.
 */
export const ChatEmojiView = layout({
  size: [656, 304],
  opaque: true,
  children: {
    paper: image('tips', { fill: 0 }),
    list: list<Emoji>('Chat/EmojiBtn', {
      at: [20, 20],
      size: [616, 264],
      rows: 'grid',
      perLine: 7,
      selection: 'none',
    }),
  },
});

/**
 * The loader has no picture of its own, so whoever fills the list must set one for each button.
 * The size of 88 is what the grid of ChatEmojiView is measured by.
 */
export const EmojiBtn = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  children: { icon: loader({ fill: 12 }) },
});

/** Reports a message. */
export const ChatExposeView = layout({
  kind: 'button',
  size: [128, 56],
  pivot: [0.5, 0.5],
  reach: [128, 72],
  children: {
    face: image('second', { fill: 0 }),
    nameLb: text({ ...look.button, fontSize: 24, color: CREAM, text: '举报', fill: 0 }),
  },
});

/** The aid that members of the guild give each other. */
export const ChatGangHelpComp = layout({
  size: [656, 144],
  controllers: { c1: ['free', 'asked', 'helped', 'taken'] },
  children: {
    card: image('row', { fill: 0 }),
    countLb: text({ ...look.section, markup: true, at: [24, 12] }),
    timeLb: text({ ...look.body, right: 24, top: 12, show: { c1: ['asked', 'helped', 'taken'] } }),
    bar: use<UIBar>('Common/BarCom0', { at: [20, 76], size: [176, 32] }),
    rewardList: goods([208, 60], 2, 72),
    labHelp: use<ComBtn1>('Common/ComBtn1', {
      at: [368, 60],
      size: [128, 64],
      title: '求助',
      show: { c1: 'free' },
    }),
    btn_yuanzulingqu: use<ComBtn0>('Common/ComBtn0', {
      at: [368, 60],
      size: [128, 64],
      title: '领取',
      show: { c1: 'helped' },
    }),
    takenLb: text({ ...look.section, text: '已领取', at: [396, 76], show: { c1: 'taken' } }),
    btnHelp: use<ComBtn1>('Common/ComBtn1', { at: [508, 60], size: [128, 64], title: '援助' }),
  },
});
