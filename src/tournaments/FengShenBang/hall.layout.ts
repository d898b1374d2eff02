/*
 * Describes the frame of the tournament, the podium page, the player's own page and the dialogs
 * for records, rules and rewards. It holds no behaviour: classes such as OwnStanding and
 * PodiumPlace fill the parts by their child names, which therefore have to agree on both sides.
 * The player's page switches between rest and match through its state controller, and parts
 * without a condition stay in both. Parts in middle and foot are grouped apart from the
 * background, so the two groups can be placed separately on screens of other heights.
 */
import { dialog, dialogTabs, place, placeRow, rows } from '@/arenas/Ladder/ladderLists';
import { drawing, foot, image, layout, list, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods, powerLine } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { FengShenBang_MyItem as Match } from './FengShenBang_MyItem';
import type { FengShenBang_RewardShowItem as Band } from './FengShenBang_RewardShowItem';
import type { MatchSides as Sides } from './MatchSides';
import { battlefield, meeting } from './match.layout';
import type { OwnStanding as Standing } from './OwnStanding';
import type { PodiumPlace as Best } from './PodiumPlace';

/** The frame of all pages of the tournament. */
export const FengShenBangSkin = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['mine', 'bracket', 'bets', 'podium'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 84, bottom: 0, title: '封神榜' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * Title and icon are kept as pairs because the podium page and the player's page both show these
 * buttons; a change here reaches both.
 */
const rules = ['规则', 'function-guide'] as const;
const prizes = ['奖励', 'function-rewards'] as const;
const shop = ['商店', 'function-shop'] as const;
const arena = ['万妖斗法', 'invest-arena'] as const;

/**
 * The podium page gives positions of its own. Inside the list called ways the default 0, 0 is
 * enough, since the list sets its items side by side with a gap of 8.
 */
const way = ([title, icon]: readonly [string, string], at: readonly [number, number] = [0, 0]) =>
  use<IconBtn1>('Common/IconBtn1', { at, title, icon });

/** The best three of the last tournament. */
export const Child_FengShenBang_Zs = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      place2: use<Best>('FengShenBang/PodiumPlace', { at: [-16, 258] }),
      place3: use<Best>('FengShenBang/PodiumPlace', { at: [432, 258] }),
      place1: use<Best>('FengShenBang/PodiumPlace', { at: [210, 192] }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 200, size: [340, 44] }),
    ruleBtn: way(rules, [16, 128]),
    rewardBtn: way(prizes, [16, 240]),
    shopBtn: way(shop, [616, 208]),
    arenaBtn: way(arena, [616, 320]),
    ...foot({ standing: use<Standing>('FengShenBang/OwnStanding', { at: [8, 876] }) }),
  },
});

/** One of the best, on his stand; his feet stand at 150, 440. */
export const PodiumPlace = layout({
  size: [300, 600],
  opaque: false,
  controllers: { state: ['vacant', 'held'], place: ['first', 'other'], form: ['card', 'plate'] },
  children: {
    stand: image('stand', {
      at: [0, 402],
      size: [300, 126],
      when: { place: { other: { at: [20, 406], size: [260, 109] } } },
    }),
    vacantImg: image('invest-vacant', { centerX: 0, top: 268, show: { state: 'vacant' } }),
    roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [150, 440],
      scale: 1.5,
      untouchable: true,
      when: { place: { other: { scale: 1.28 } } },
      show: { state: 'held' },
    }),
    cardBtn: use<kongBtn>('Common/kongBtn', { at: [70, 120], size: [160, 320], show: { state: 'held' } }),
    card: image('row', { at: [62, 506], size: [196, 84], show: { form: 'card' } }),
    plate: image('plate', { at: [86, 500], size: [172, 44], show: { form: 'plate' } }),
    medal: loader({
      at: [40, 498],
      size: [84, 84],
      when: { form: { plate: { at: [62, 486], size: [72, 72] } } },
    }),
    nameLb: text({
      ...look.section,
      fontSize: 26,
      at: [125, 516],
      size: [125, 34],
      align: 'center',
      when: { form: { plate: { at: [134, 505], size: [112, 34], color: ColorUtil.TEXT1 } } },
    }),
    power: { ...powerLine({ at: [116, 550], size: [136, 30] }), show: { state: 'held', form: 'card' } },
  },
});

/**
 * Starts at 32 and is 150 wide, so it ends at 182, exactly where value() begins. Words may be left
 * out, as for timeTitle, whose text OwnStanding.draw() chooses by whether the tournament is open.
 */
const caption = (top: number, words = '') =>
  text({ ...look.body, text: words, at: [32, top], size: [150, 34] });
/**
 * Takes the same top as its caption. The text is 32 high against 34, so the extra 1 centres it on
 * the row: a caption from 30 to 64 holds a value from 31 to 63. Markup is needed because the rank
 * label carries a size tag for the best rank so far.
 */
const value = (top: number) => text({ ...look.section, markup: true, at: [182, top + 1], size: [290, 32] });

/** How the player stands in the tournament, and what it takes to take part. */
export const OwnStanding = layout({
  size: [704, 280],
  children: {
    paper: image('tips', { fill: 0 }),
    stateTitle: caption(30, '比赛状态：'),
    stateLb: value(30),
    noteLb: text({
      ...look.small,
      fontSize: 18,
      lineHeight: 22,
      at: [262, 24],
      size: [210, 44],
      verticalAlign: 'middle',
    }),
    rankTitle: caption(72, '我的排名：'),
    rankLb: value(72),
    timeTitle: caption(114),
    timeLb: value(114),
    arenaTitle: caption(156, '万妖斗法排名：'),
    arenaLb: value(156),
    line: drawing({ left: 32, right: 32, top: 208, size: [640, 2], shape: 'rectangle', color: '#d9c79b' }),
    needLb: text({
      ...look.body,
      fontSize: 22,
      text: '万妖斗法前 {rank} 名可参加本届封神榜',
      at: [32, 220],
      size: [640, 34],
      align: 'center',
    }),
    recordBtn: use<ComBtn1>('Common/ComBtn1', { at: [480, 28], size: [192, 72], title: '我的战绩' }),
    teamBtn: use<ComBtn0>('Common/ComBtn0', { at: [480, 116], size: [192, 72], title: '布阵' }),
  },
});

/** Results reach beyond the corners of their rows. */
const matches = { ...rows, padding: [12, 12] } as const;

/**
 * For the page while a match runs: the battlefield, both sides, the replay button and the board
 * with the list of matches. The board starts at 848 and overlaps the area of the standing at 876,
 * so the two must not be visible together.
 */
const inMatch = { show: { state: 'match' } } as const;
/**
 * For the page without a match: the player's figure on its stand and his standing below. The row
 * of ways has no condition, since it serves both states; at rest it merely moves from x 8 to 110,
 * which centres its 500 on a page of 720, while in a match it makes room for the team button at
 * 520.
 */
const atRest = { show: { state: 'rest' } } as const;

/** The player's match while one runs, else how he stands. */
export const Child_FengShenBang_My = layout({
  size: [720, 1280],
  controllers: { state: ['rest', 'match'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover', ...atRest }),
    battleBg: loader({ ...battlefield, ...inMatch }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 200, size: [340, 44], ...atRest }),
    ...middle({
      stand: image('stand', { at: [190, 600], size: [340, 143], ...atRest }),
      roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 644], untouchable: true, ...atRest }),
      sides: use<Sides>('FengShenBang/MatchSides', { at: [0, 204], ...inMatch }),
      lookBt: use('FengShenBang/StripBtn', { centerX: 0, top: 562, title: '录像', ...inMatch }),
    }),
    ...foot({
      ways: listOf(
        {
          at: [8, 736],
          size: [500, 104],
          rows: 'across',
          gap: 8,
          selection: 'none',
          opaque: false,
          align: 'middle',
          when: { state: { rest: { at: [110, 752] } } },
        },
        {
          ruleBtn: way(rules),
          rewardBtn: way(prizes),
          shopBtn: way(shop),
          arenaBtn: way(arena),
          recordBtn: way(['我的战绩', 'function-records']),
        },
      ),
      teamBtn: use<ComBtn0>('Common/ComBtn0', { at: [520, 744], size: [188, 80], title: '布阵', ...inMatch }),
      standing: use<Standing>('FengShenBang/OwnStanding', { at: [8, 876], ...atRest }),
      board: image('tips', { at: [8, 848], size: [704, 312], ...inMatch }),
      list: list<Match>('FengShenBang/FengShenBang_MyItem', {
        ...matches,
        at: [36, 860],
        size: [648, 276],
        ...inMatch,
      }),
    }),
  },
});

/** Leads on from the middle of a field. */
export const StripBtn = layout({
  kind: 'button',
  size: [124, 48],
  pivot: [0.5, 0.5],
  reach: [132, 72],
  children: {
    plate: image('plate', { left: 0, right: 16, top: 2, bottom: 2 }),
    title: text({ ...look.onPicture, left: 18, right: 56, top: 0, bottom: 0, verticalAlign: 'middle' }),
    disc: image('disc-dark', { right: 0, top: -4, size: [56, 56] }),
    mark: image('bracket-play', { right: 15, top: 11, size: [26, 26] }),
  },
});

/**
 * The result marks stick out of the row by 8 at either side and 10 at the top: the right one runs
 * from 548 to 632 on a row 624 wide. That is why the lists holding these rows are 648 wide with a
 * padding of 12; without it the marks would be cut off at the edge.
 */
export const FengShenBang_MyItem = layout({
  size: [624, 128],
  children: {
    ...meeting,
    winImg0: loader({ at: [-8, -10], size: [84, 46] }),
    winImg1: loader({ at: [548, -10], size: [84, 46] }),
  },
});

/** All matches of the player in this tournament. */
export const FengShenBangMyScSkin = layout({
  size: [720, 900],
  children: {
    baseBg: dialog('我的战绩'),
    list: list<Match>('FengShenBang/FengShenBang_MyItem', { ...matches, at: [36, 92], size: [648, 704] }),
    desLb: text({ ...look.section, at: [48, 814], size: [624, 32], align: 'center' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 360, title: '暂无比赛', hidden: true }),
  },
});

/**
 * The rules can be longer than the dialog, so the text is the single item of a list running
 * downwards instead of standing on the page itself. It is tied to the left and right edges but has
 * no height, which leaves it free to grow with its words. One label serves both tabs, so its text
 * has to be exchanged when tabCtrl changes.
 */
export const FengShenBangRuleSkin = layout({
  size: [720, 900],
  controllers: { tabCtrl: ['tournament', 'bets'] },
  children: {
    baseBg: dialog('规则说明'),
    ...dialogTabs('tabCtrl', { tab0: '赛制', tab1: '竞猜' }),
    page: listOf(
      { left: 56, right: 56, top: 208, bottom: 48, rows: 'down', selection: 'none' },
      { ruleLb: text({ ...look.body, markup: true, left: 0, right: 0 }) },
    ),
  },
});

/** What the places bring. */
export const FengShenBang_RewardShowSkin = layout({
  size: [720, 940],
  children: {
    baseBg: dialog('排名奖励'),
    list: list<Band>('FengShenBang/FengShenBang_RewardShowItem', {
      ...rows,
      at: [48, 104],
      size: [624, 796],
    }),
  },
});

/**
 * Takes size and rank parts from the shared ranking row and adds the goods to the right of them,
 * from x 140 on. A child named list here is the row's own list of goods, not the one in the dialog
 * that holds the rows.
 */
export const FengShenBang_RewardShowItem = layout({
  ...placeRow,
  children: { ...place, list: goods([140, 18], 5) },
});
