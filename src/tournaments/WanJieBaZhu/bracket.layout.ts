/*
 * Lays out the bracket, the table of points below it and the separate page of group placings,
 * together with the rows that their lists repeat. One controller, page, switches the bracket
 * between groups and finals: heads and replay buttons of both stages exist at once, and each
 * carries the condition under which it shows. Where the heads stand comes from the slot tables,
 * while the replay buttons have their coordinates written here, so moving a slot means moving its
 * button too.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { drawing, foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { functionDock, tabs } from '@/ui/widgets/parts';
import { CHAMPION, FINAL_ROUNDS, GROUP_ROUNDS } from './slots';
import type { WanJieBaZhuGroupItem as Winner } from './WanJieBaZhuGroupItem';
import type { WanJieBaZhuHead as Fighter } from './WanJieBaZhuHead';
import type { WanJieBaZhuTaoItem as Ranked } from './WanJieBaZhuTaoItem';

/**
 * The const assertion keeps the page name a literal. Widened to string, it would let When accept
 * any page, even one the controller lacks.
 */
const onGroups = { show: { page: 'groups' } } as const;
const onFinals = { show: { page: 'finals' } } as const;

type When = typeof onGroups | typeof onFinals;

/**
 * Places a fighter by a point inside him instead of by his corner. The box is scaled from its top
 * left corner, so the offset shrinks or grows with it: at 0.8 a slot at [200, 300] puts the corner
 * at [144, 261.6], and at the champion's 1.3 the offset is 91 and 62.4. The 70 is half the width
 * of the fighter's box, which keeps him centred on the slot at each scale.
 */
const head = ([x, y]: Pair, when: When, scale = 0.8) =>
  use<Fighter>('WanJieBaZhu/WanJieBaZhuHead', {
    at: [x - 70 * scale, y - 48 * scale],
    pivot: [0, 0],
    scale,
    ...when,
  });
/**
 * Round and index count from 0, as in the slot table. A pair without a slot falls back to [0, 0]
 * and so lands in the top left corner instead of throwing.
 */
const inGroup = (round: number, index: number) => head(GROUP_ROUNDS[round]?.[index]?.at ?? [0, 0], onGroups);
const inFinals = (round: number, index: number) => head(FINAL_ROUNDS[round]?.[index]?.at ?? [0, 0], onFinals);
/**
 * Takes the centre of a button and moves it by 24 each way to get the corner: [360, 628] becomes
 * [336, 604].
 */
const record = (x: number, y: number, when: When) =>
  use<UIButton>('Common/PlayBtn', { at: [x - 24, y - 24], ...when });

/**
 * The numbered names run through the rounds in order. In the groups heads 1 to 8 are the first
 * round, 9 to 12 the second, 13 and 14 the third, and 15 the winner; in the finals jueItem 1 to 4,
 * 5 and 6, then 7 do the same. The replay buttons follow suit, one for each match: 1 to 4, 5 and
 * 6, and 7 for a group, 8 and 9, then 10 for the finals. Buttons 7 and 10 share one spot, as do
 * the two winners, which works because their pages never show together.
 */
export const WanJieBaZhuTaoView = layout({
  size: [720, 1280],
  controllers: { page: ['groups', 'finals'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: image('pop', { left: 8, right: 8, top: 140, bottom: 124 }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [400, 44] }),
    ...tabs(180, 'page', { leftZhezhao: '小组赛', rightZhezhao: '决赛' }),
    groupBack: image('track', { at: [32, 264], size: [656, 64], ...onGroups }),
    groupList: list<UIButton>('Common/TabBtn4', {
      at: [36, 266],
      size: [648, 60],
      rows: 'across',
      ...onGroups,
    }),
    ...middle({
      halo: image('halo', { at: [240, 312], size: [240, 240], pivot: [0.5, 0.5] }),
      ways: drawing({ at: [0, 0], size: [720, 900] }),
      WanJieBaZhuHead1: inGroup(0, 0),
      WanJieBaZhuHead2: inGroup(0, 1),
      WanJieBaZhuHead3: inGroup(0, 2),
      WanJieBaZhuHead4: inGroup(0, 3),
      WanJieBaZhuHead5: inGroup(0, 4),
      WanJieBaZhuHead6: inGroup(0, 5),
      WanJieBaZhuHead7: inGroup(0, 6),
      WanJieBaZhuHead8: inGroup(0, 7),
      WanJieBaZhuHead9: inGroup(1, 0),
      WanJieBaZhuHead10: inGroup(1, 1),
      WanJieBaZhuHead11: inGroup(1, 2),
      WanJieBaZhuHead12: inGroup(1, 3),
      WanJieBaZhuHead13: inGroup(2, 0),
      WanJieBaZhuHead14: inGroup(2, 1),
      WanJieBaZhuHead15: head(CHAMPION, onGroups, 1.3),
      jueItem1: inFinals(0, 0),
      jueItem2: inFinals(0, 1),
      jueItem3: inFinals(0, 2),
      jueItem4: inFinals(0, 3),
      jueItem5: inFinals(1, 0),
      jueItem6: inFinals(1, 1),
      jueItem7: head(CHAMPION, onFinals, 1.3),
      searchBtn1: record(152, 493, onGroups),
      searchBtn2: record(152, 763, onGroups),
      searchBtn3: record(568, 493, onGroups),
      searchBtn4: record(568, 763, onGroups),
      searchBtn5: record(288, 506, onGroups),
      searchBtn6: record(432, 506, onGroups),
      searchBtn7: record(360, 628, onGroups),
      searchBtn8: record(248, 562, onFinals),
      searchBtn9: record(472, 562, onFinals),
      searchBtn10: record(360, 628, onFinals),
    }),
    ...foot({
      rankBack: image('track', { at: [32, 916], size: [656, 60] }),
      rankTabList: list<UIButton>('Common/TabBtn4', { at: [36, 918], size: [648, 56], rows: 'across' }),
      rankList: list<Ranked>('WanJieBaZhu/WanJieBaZhuTaoItem', {
        at: [40, 986],
        size: [640, 146],
        rows: 'down',
        virtual: true,
        selection: 'none',
      }),
      noneLb: text({ ...look.body, text: '暂无排名', at: [40, 1040], size: [640, 34], align: 'center' }),
    }),
    ...functionDock({
      guessBtn: ['竞猜', 'dock-guess'],
      rewardBtn: ['奖励', 'dock-rewards'],
      groupBtn: ['小组名次', 'dock-ranking'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '万界霸主' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
});

/** The rim is wide enough to hide the ways behind a name. */
const overWays = { ...look.onLight, outline: ['#fdf3d8', 8] } as const;

/** A fighter, and how many fights of the match he has won. */
export const WanJieBaZhuHead = layout({
  size: [140, 148],
  opaque: false,
  controllers: { c1: ['empty', 'filled'], c2: ['second', 'first'] },
  children: {
    head: use<HeadCom>('Common/HeadCom', { at: [22, 0] }),
    nameLb: text({ ...overWays, at: [-5, 99], size: [150, 28], align: 'center' }),
    serLb: text({ ...overWays, fontSize: 18, at: [-14, 123], size: [168, 26], align: 'center' }),
    winLb1: text({ ...look.onLight, fontSize: 26, at: [124, 4], size: [30, 34], show: { c2: 'first' } }),
    winLb2: text({
      ...look.onLight,
      fontSize: 26,
      at: [-14, 4],
      size: [30, 34],
      align: 'right',
      show: { c2: 'second' },
    }),
  },
});

/** A zone or a player, and its points. */
export const WanJieBaZhuTaoItem = layout({
  size: [640, 48],
  controllers: { rankCtr: ['medal', 'number'] },
  children: {
    rule: drawing({ left: 0, right: 0, bottom: 0, size: [640, 2], shape: 'rectangle', color: '#d2bb8a' }),
    indxeImg: loader({ at: [16, 2], size: [44, 44], show: { rankCtr: 'medal' } }),
    indexLb: text({
      ...look.section,
      at: [12, 8],
      size: [52, 32],
      align: 'center',
      show: { rankCtr: 'number' },
    }),
    nameLb: text({ ...look.section, at: [96, 8], size: [340, 32] }),
    scoreLb: text({ ...look.section, at: [460, 8], size: [160, 32], align: 'right' }),
  },
});

/**
 * The list takes the shared row settings first and then overrides them, so gap, at and size have
 * to stay below the spread. Its height of 448 holds exactly four rows of 112 without a gap, as
 * many as a group has placings. The empty tip starts hidden and needs code to reveal it.
 */
export const WanJieBaZhuGroupView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 136 }),
      crest: image('ranks/1', { at: [230, 236], size: [260, 260] }),
      paper: image('pop', { at: [8, 624], size: [704, 516] }),
      list: list<Winner>('WanJieBaZhu/WanJieBaZhuGroupItem', {
        ...rows,
        gap: 0,
        at: [40, 658],
        size: [640, 448],
      }),
      emptyTip: use('Common/EmptyTip', { centerX: 0, top: 780, title: '尚未决出名次', hidden: true }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '小组名次' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
});

/**
 * The shade belongs to the odd page alone, so rows alternate only if whoever fills the list sets
 * c1 by the row's index.
 */
export const WanJieBaZhuGroupItem = layout({
  size: [640, 112],
  controllers: { c1: ['even', 'odd'] },
  children: {
    shade: drawing({ fill: 0, shape: 'rectangle', color: '#efe3c2', alpha: 0.6, show: { c1: 'odd' } }),
    rankImg: loader({ at: [24, 14], size: [84, 84] }),
    nameLb: text({ ...look.itemName, at: [132, 37], size: [300, 38] }),
    serLb: text({ ...look.section, at: [456, 40], size: [160, 32], align: 'right' }),
    line: drawing({ left: 0, right: 0, bottom: 0, size: [640, 2], shape: 'rectangle', color: '#d2bb8a' }),
  },
});
