/*
 * Describes the betting page, its dialogs and their rows as data, without behaviour. The page has
 * two states: at rest it shows guesses of the podium under two tabs, in a match it shows both
 * sides, the support bar and the bet buttons. Many parts share the same area, so their show
 * conditions decide which of them is seen. The names under children are the handles by which
 * classes reach the parts, as PacketStrip does with redbar and redTime, so a name has to change in
 * both places.
 */
import { dialog, place, placeRow, rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { NumComp } from '@/ui/widgets/costs/NumComp';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { FengShenBang_JingCai_MyItem as Bet } from './FengShenBang_JingCai_MyItem';
import type { FengShenBang_JingCaiItem as Candidate } from './FengShenBang_JingCaiItem';
import type { FengShenBangChatComp as Chat } from './FengShenBangChatComp';
import type { FengShenBangHead as Guess } from './FengShenBangHead';
import type { FengShenBangJcRewardItem as Tier } from './FengShenBangJcRewardItem';
import type { MatchSides as Sides } from './MatchSides';
import { battlefield, meeting } from './match.layout';
import type { PacketStrip as Strip } from './PacketStrip';

/**
 * Width of the support bar inside its frame. The frame is 12 wider and starts 6 further left, at
 * 139 against 145. Both coloured halves begin 215 wide and meet at x 360, the middle of a page 720
 * wide; whoever resizes them has to keep the sum at 430 or the bar gets a gap or an overlap.
 */
const SUPPORT = 430;
/**
 * Spread into a part to tie it to a page of stateCtrl. The word has to match one of the names
 * listed in the controllers of Child_FengShenBang_Jc.
 */
const atRest = { show: { stateCtrl: 'rest' } } as const;
/**
 * Says nothing of tabCtrl, so whichever tab was chosen before makes no difference while a match is
 * shown.
 */
const inMatch = { show: { stateCtrl: 'match' } } as const;
/**
 * Names a page of both controllers, because the guesses of this tournament belong to the first tab
 * and must also vanish during a match.
 */
const now = { show: { stateCtrl: 'rest', tabCtrl: 'now' } } as const;
/**
 * Counterpart for the second tab. Its heads lie close to those of the first, 372 against 424 for
 * the champion, and would cover them if both were visible.
 */
const last = { show: { stateCtrl: 'rest', tabCtrl: 'last' } } as const;
/**
 * page is the index in tabCtrl's list, 0 for now and 1 for last, so reordering that list would
 * swap the tabs. Both fit the track from 160 to 560 with 4 to spare at the edges: the first spans
 * 164 to 356, the second 364 to 556.
 */
const tab = (title: string, page: number, x: number) =>
  use<SysTab>('Common/SysTab', { ...atRest, title, at: [x, 208], size: [192, 72], opens: { tabCtrl: page } });
/**
 * at is the centre of the round head, not the corner of the part. The disc in FengShenBangHead
 * starts at 38, 24 and is 144 wide, so its centre lies at 110, 96; the champion's 360, 424
 * therefore becomes a corner at 250, 328. Moving the disc means changing these offsets too.
 */
const guess = (at: readonly [number, number], when: typeof now | typeof last, title = '') =>
  use<Guess>('FengShenBang/FengShenBangHead', { ...when, at: [at[0] - 110, at[1] - 96], title });
/**
 * What the player had guessed, set under the result for the same place. Subtracting 48 where
 * guess() subtracts 96 puts it 48 lower, so that its name plate, 44 high, clears the one above by
 * 4. This needs the line form, as the stand and the head would otherwise cover the result.
 */
const own = ([x, y]: readonly [number, number]) =>
  use<Guess>('FengShenBang/FengShenBangHead', { ...last, at: [x - 110, y - 48], title: '我猜' });
/**
 * Centres the player's coins in the row at 804. At a width of 168 they span 276 to 444, between
 * the replay button that starts at 24 and the packet log at 528.
 */
const strip = { centerX: 0, top: 804, ...inMatch } as const;
/**
 * Common type for the two percentages, so that they stay alike at either end of the bar. Their
 * {num} is a variable to be filled in, and the second one is placed from the right edge.
 */
const share = { ...look.onPicture, fontSize: 24, lineHeight: 34 } as const;

/** Where the first four stand. */
const [FIRST, SECOND, THIRD, FOURTH] = [
  [360, 424],
  [130, 500],
  [590, 500],
  [360, 690],
] as const;
/** Results need room below for what was guessed. */
const RESULTS = [
  [360, 372],
  [130, 470],
  [590, 470],
  [360, 640],
] as const;

/** Before the tournament the guesses of the podium, while it runs the bets on a match; below both the chat. */
export const Child_FengShenBang_Jc = layout({
  size: [720, 1280],
  controllers: { stateCtrl: ['rest', 'match'], tabCtrl: ['now', 'last'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover', ...atRest }),
    battleBg: loader({ ...battlefield, ...inMatch }),
    kinds: image('track', { at: [160, 208], size: [400, 72], ...atRest }),
    nowTab: tab('本届竞猜', 0, 164),
    lastTab: tab('上届结果', 1, 364),
    ...middle({
      head0: guess(FIRST, now, '冠军'),
      head1: guess(SECOND, now, '亚军'),
      head2: guess(THIRD, now, '季军'),
      head3: guess(FOURTH, now, '殿军'),
      h0: guess(RESULTS[0], last, '冠军'),
      h1: guess(RESULTS[1], last, '亚军'),
      h2: guess(RESULTS[2], last, '季军'),
      h3: guess(RESULTS[3], last, '殿军'),
      h00: own(RESULTS[0]),
      h01: own(RESULTS[1]),
      h02: own(RESULTS[2]),
      h03: own(RESULTS[3]),
      sides: use<Sides>('FengShenBang/MatchSides', { at: [0, 204], ...inMatch }),
      redGroup: use<Strip>('FengShenBang/PacketStrip', { centerX: 0, top: 544, ...inMatch }),
    }),
    ...foot({
      rewardLb: use<UILabel>('Common/TextPlate', { ...last, centerX: 0, top: 816, size: [360, 44] }),
      scale: image('battle/scale', { at: [139, 740], size: [SUPPORT + 12, 44], ...inMatch }),
      barImg0: image('battle/scale-own', { at: [145, 746], size: [SUPPORT / 2, 32], ...inMatch }),
      barImg1: image('battle/scale-foe', {
        at: [145 + SUPPORT / 2, 746],
        size: [SUPPORT / 2, 32],
        ...inMatch,
      }),
      tongue: image('battle/tongue', { at: [336, 726], ...inMatch }),
      gvLb0: text({ ...share, text: '支持 {num}%', at: [162, 745], ...inMatch }),
      gvLb1: text({ ...share, text: '{num}%', right: 162, top: 745, ...inMatch }),
      leftBt: use<ComBtn1>('Common/ComBtn1', { at: [8, 726], size: [120, 72], title: '竞猜', ...inMatch }),
      rightBt: use<ComBtn1>('Common/ComBtn1', { at: [592, 726], size: [120, 72], title: '竞猜', ...inMatch }),
      videoBt: use<UIButton>('FengShenBang/StripBtn', { at: [24, 804], title: '录像', ...inMatch }),
      moneyLb: use<CostLb>('Common/CostLb', { ...strip, size: [168, 44] }),
      logBt: use<UIButton>('FengShenBang/StripBtn', {
        at: [528, 804],
        size: [168, 48],
        title: '红包记录',
        ...inMatch,
      }),
      chatcomp: use<Chat>('FengShenBang/FengShenBangChatComp', { at: [8, 864] }),
    }),
  },
});

/**
 * A square of 96 that fills the top of PacketStrip exactly, where the bar begins at y 96. The
 * pivot in the middle makes scaling work from the centre.
 */
export const PacketBtn = layout({
  kind: 'button',
  size: [96, 96],
  pivot: [0.5, 0.5],
  children: { packet: image('items/packet', { fill: 0 }) },
});

/** The red packet of the round, until it is drawn. */
export const PacketStrip = layout({
  size: [96, 124],
  opaque: false,
  children: {
    redPacketBt: use<UIButton>('FengShenBang/PacketBtn', { at: [0, 0] }),
    redbar: use<UIBar>('Common/BarCom1', { at: [0, 96], size: [96, 24] }),
    redTime: text({ ...look.onBar, at: [0, 93], size: [96, 30] }),
  },
});

/**
 * Hides the stand and the head in the line form. The disc, the plus, the plate and the tick carry
 * no such condition, so their visibility has to be set by whoever uses the part.
 */
const onStand = { show: { form: 'stand' } } as const;

/** Whom the player has guessed for a place, or who took it: on a stand, or only in a line. */
export const FengShenBangHead = layout({
  kind: 'button',
  size: [220, 228],
  pivot: [0.5, 0.5],
  opaque: false,
  controllers: { form: ['stand', 'line'] },
  children: {
    stand: image('stand', { at: [0, 132], size: [220, 92], ...onStand }),
    head: use<HeadCom>('Common/HeadCom', { at: [38, 24], size: [144, 144], untouchable: true, ...onStand }),
    mask: image('disc', { at: [38, 24], size: [144, 144] }),
    addImg: image('plus', { at: [86, 72], size: [48, 48] }),
    plate: image('plate', { at: [0, 182], size: [220, 44] }),
    title: text({ ...look.cream, fontSize: 20, at: [18, 187], size: [44, 34] }),
    nameLb: text({ ...look.cream, bold: true, at: [62, 187], size: [126, 34] }),
    hitImg: image('battle/tick', { at: [184, 184], size: [40, 40] }),
    redImg: image('dot', { at: [156, 26], hidden: true }),
  },
});

/** Who may take a place, and how many believe in him. */
export const FengShenBang_JingCaiDia = layout({
  size: [720, 1080],
  children: {
    baseBg: dialog(''),
    list: list<Candidate>('FengShenBang/FengShenBang_JingCaiItem', {
      ...rows,
      at: [48, 104],
      size: [624, 936],
    }),
  },
});

/**
 * The shared parts of a ranking row come first, and a child of the same name below would replace
 * them. The three texts begin at x 220, to the right of the head, and end at 460 to leave room for
 * the button. numLb takes markup, so part of the count can be coloured.
 */
export const FengShenBang_JingCaiItem = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [108, 8] }),
    nameLb: text({ ...look.section, at: [220, 8], size: [240, 32] }),
    powerLb: text({ ...look.body, fontSize: 22, at: [220, 40], size: [240, 32] }),
    numLb: text({ ...look.small, markup: true, at: [220, 74], size: [240, 28] }),
    guessBtn: use<ComBtn1>('Common/ComBtn1', { right: 16, centerY: 0, size: [132, 68], title: '竞猜' }),
  },
});

/** Bets on a side. */
export const FengShenBang_JingCai_UseSkin = layout({
  size: [600, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '竞猜' }),
    card: image('row', { at: [48, 108], size: [504, 120] }),
    head: use<HeadCom>('Common/HeadCom', { at: [68, 120] }),
    nameLb: text({ ...look.itemName, at: [184, 126], size: [340, 40] }),
    powerLb: text({ ...look.body, at: [184, 172], size: [340, 34] }),
    mostLb: text({ ...look.body, text: '最多可投', at: [64, 256], size: [120, 34] }),
    costLb: use<CostLb>('Common/CostLb', { at: [184, 250], size: [200, 44] }),
    numComp: use<NumComp>('Common/NumComp', { centerX: 0, top: 320 }),
    stakeLb: text({ ...look.section, text: '投入：{num}', at: [64, 452], size: [220, 32] }),
    winLb: text({ ...look.section, markup: true, at: [300, 452], size: [236, 32], align: 'right' }),
    cancelBtn: use<ComBtn1>('Common/ComBtn1', { at: [76, 520], title: '取消' }),
    okBtn: use<ComBtn0>('Common/ComBtn0', { at: [324, 520], title: '确定' }),
  },
});

/**
 * The list ends at 860, which leaves 40 free at the bottom of the dialog. The tip for an empty
 * list starts hidden and lies over the list, so it has to be switched on and off with the number
 * of rows.
 */
export const FengShenBang_JingCai_MyDia = layout({
  size: [720, 900],
  children: {
    baseBg: dialog('我的竞猜'),
    list: list<Bet>('FengShenBang/FengShenBang_JingCai_MyItem', { ...rows, at: [48, 104], size: [624, 756] }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 360, title: '暂无竞猜', hidden: true }),
  },
});

/** A match on which the player has bet, and what became of it. */
export const FengShenBang_JingCai_MyItem = layout({
  size: [624, 180],
  controllers: { state: ['open', 'won', 'lost'] },
  children: {
    ...meeting,
    coinLb: use<CostLb>('Common/CostLb', { at: [124, 124], size: [180, 44] }),
    stateLb: text({
      ...look.section,
      text: '待揭晓',
      at: [320, 130],
      size: [180, 32],
      align: 'right',
      when: {
        state: { won: { text: '猜中', color: ColorUtil.GREEN }, lost: { text: '未猜中', color: '#a4503c' } },
      },
    }),
  },
});

/**
 * Lower than the list of own bets, but with the same margins: the rows start at 104, end at 640
 * and leave 40 below. Further tiers don't need a taller dialog as long as the list can scroll.
 */
export const FengShenBangJcRewardSkin = layout({
  size: [720, 680],
  children: {
    baseBg: dialog('竞猜奖励'),
    list: list<Tier>('FengShenBang/FengShenBangJcRewardItem', { ...rows, at: [48, 104], size: [624, 536] }),
  },
});

/** What so many bets that were won bring. */
export const FengShenBangJcRewardItem = layout({
  size: [624, 124],
  children: {
    card: image('row', { fill: 0 }),
    desLb: text({ ...look.section, markup: true, at: [24, 46], size: [260, 32] }),
    list: goods([296, 24], 4),
  },
});
