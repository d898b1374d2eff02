/*
 * Lays out the red packet, its log and the chat, and leaves it to controllers to decide what is
 * visible. A part with `show` appears on the page it names, and a part without it stays on both.
 * The packet turns from joining to the reward, the log from everybody's draws to the player's own,
 * and the chat opens and closes its emoji view. The two item layouts are the rows that the lists
 * name by their paths.
 */
import { dialog, dialogTabs, rows } from '@/arenas/Ladder/ladderLists';
import { image, input, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { ChatEmojiView as Emoji } from '@/social/Chat/ChatEmojiView';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods } from '@/ui/widgets/parts';
import type { FengShenBangChatItem as Line } from './FengShenBangChatItem';
import type { FengShenBangHbLogItem as Share } from './FengShenBangHbLogItem';

/**
 * Marks what belongs to the time before the draw. `bg` and `logBtn` carry neither this nor
 * `reward`, so both pages share them.
 */
const join = { show: { state: 'join' } } as const;
/**
 * Its parts may lie across those of `join`, since the two are not shown together: `wonLb` reaches
 * from 168 to 228, while `nameLb` begins at 212.
 */
const reward = { show: { state: 'reward' } } as const;
/**
 * Spread first in each label, so that the size and weight given after it win over those of the
 * look.
 */
const onPacket = { ...look.cream, align: 'center' } as const;

/** A red packet that all can join until it is drawn. */
export const FengShenBangHbSkin = layout({
  size: [520, 810],
  controllers: { state: ['join', 'reward'] },
  children: {
    bg: loader({ fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [212, 76], scale: 1.4, ...join }),
    nameLb: text({ ...onPacket, ...join, fontSize: 30, bold: true, at: [60, 212], size: [400, 40] }),
    timeLb: text({ ...onPacket, ...join, bold: true, at: [60, 330], size: [400, 34] }),
    joinLb: text({ ...onPacket, ...join, text: '已有{num}人参与', at: [60, 368], size: [400, 34] }),
    list: { ...goods([84, 424], 4, 84), ...join },
    joinBtn: use<MainBtn>('Common/MainBtn', {
      ...join,
      centerX: 0,
      top: 560,
      size: [300, 88],
      title: '参 与',
    }),
    wonLb: text({
      ...onPacket,
      ...reward,
      text: '恭喜获得',
      fontSize: 44,
      bold: true,
      at: [60, 168],
      size: [400, 60],
    }),
    grid: use<GridCom>('Common/GridCom', { ...reward, centerX: 0, top: 352, scale: 2 }),
    logBtn: use<ComBtn1>('Common/ComBtn1', { centerX: 0, top: 672, size: [200, 68], title: '红包记录' }),
  },
});

/** Who has drawn what, round by round, and what the player has. */
export const FengShenBangHbLogSkin = layout({
  size: [720, 960],
  controllers: { tabCtrl: ['all', 'own'] },
  children: {
    baseBg: dialog('红包记录'),
    ...dialogTabs('tabCtrl', { allTab: '全部记录', ownTab: '我的红包' }),
    leftBtn: use<UIButton>('Common/PrevBtn', { at: [120, 192], scale: 0.7, show: { tabCtrl: 'all' } }),
    roundLb: text({
      ...look.itemName,
      at: [220, 216],
      size: [280, 40],
      align: 'center',
      show: { tabCtrl: 'all' },
    }),
    rightBtn: use<UIButton>('Common/NextBtn', { at: [512, 192], scale: 0.7, show: { tabCtrl: 'all' } }),
    list: list<Share>('FengShenBang/FengShenBangHbLogItem', { ...rows, at: [48, 288], size: [624, 632] }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 460, title: '暂无记录', hidden: true }),
  },
});

/**
 * A row as wide as the log's list, 624. Its `tabCtrl` is its own and does not follow the dialog's
 * by name alone, so both need the same page. Under `own` each row names its round; under `all` the
 * dialog names it once, between the arrows.
 */
export const FengShenBangHbLogItem = layout({
  size: [624, 112],
  controllers: { tabCtrl: ['all', 'own'] },
  children: {
    card: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [16, 8] }),
    nameLb: text({ ...look.section, at: [128, 20], size: [230, 32] }),
    powerLb: text({ ...look.body, fontSize: 22, at: [128, 58], size: [230, 34] }),
    roundLb: text({
      ...look.section,
      at: [366, 40],
      size: [130, 32],
      align: 'right',
      show: { tabCtrl: 'own' },
    }),
    grid: use<GridCom>('Common/GridCom', { at: [516, 14], pivot: [0, 0], scale: 0.75 }),
  },
});

/**
 * Both buttons stand in a column to the right of the messages: the list ends at 32 + 548 = 580,
 * and they start at 586.
 */
const way = (title: string, icon: string, top: number) =>
  use<IconBtn1>('Common/IconBtn1', { at: [586, top], title, icon });
/**
 * Ties the emoji view and its close button to one page: `faceBtn` switches to `open`, `closeBtn`
 * back to `closed`. Both parts start above the panel, at negative heights.
 */
const emoji = { show: { face: 'open' } } as const;

/** What all who watch say to each other. */
export const FengShenBangChatComp = layout({
  size: [704, 296],
  controllers: { face: ['closed', 'open'] },
  children: {
    paper: image('tips', { fill: 0 }),
    list: list<Line>('FengShenBang/FengShenBangChatItem', {
      at: [32, 20],
      size: [548, 180],
      rows: 'down',
      virtual: true,
      selection: 'none',
    }),
    myBtn: way('我的竞猜', 'function-records', 12),
    rewardBtn: way('竞猜奖励', 'function-rewards', 116),
    faceBtn: use<UIButton>('Chat/FaceBtn', { at: [24, 210], scale: 0.85, opens: { face: 'open' } }),
    well: image('well', { at: [108, 216], size: [332, 60] }),
    input: input({
      ...look.body,
      fontSize: 22,
      at: [124, 216],
      size: [300, 60],
      verticalAlign: 'middle',
      hint: '请输入聊天内容',
      hintColor: '#a08f6a',
    }),
    sendBtn: use<ComBtn1>('Common/ComBtn1', { at: [456, 214], size: [124, 64], title: '发送' }),
    emojiView: use<Emoji>('Chat/ChatEmojiView', { at: [24, -100], ...emoji }),
    closeBtn: use<UIButton>('Common/CloseBtn', {
      at: [628, -128],
      scale: 0.7,
      opens: { face: 'closed' },
      ...emoji,
    }),
  },
});

/**
 * One line of 31 leaves 5 of the row's 36 as a gap to the next. A longer message makes the label
 * grow downwards, to 62 for two lines.
 */
export const FengShenBangChatItem = layout({
  size: [548, 36],
  children: {
    textLb: text({ ...look.body, fontSize: 22, lineHeight: 31, at: [0, 0], size: [540, 31], grow: 'height' }),
  },
});
