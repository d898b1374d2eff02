/*
 * Describes as plain data the screen on which the preliminary matches are followed, the dialogs
 * for schedule and ranking, and the rows of their lists. A list names its row by a path such as
 * 'CampBattle/CampBattleHead2', and the type beside it only serves the compiler, so both have to
 * change together. The keys under children are the names by which the parts are reached, and a
 * part joins a group by naming its key. Shared rows and dialogs come from the ladder and are
 * spread in, then completed here.
 */
import { dialog, foes, place, placeRow, rows } from '@/arenas/Ladder/ladderLists';
import type { enemybuzhenPrepares as EnemyTeam } from '@/battle/BuZhen/enemybuzhenPrepares';
import type { playerbuzhenPrepares as OwnTeam } from '@/battle/BuZhen/playerbuzhenPrepares';
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { functionDock } from '@/ui/widgets/parts';
import type { CampBattleHead2 as Leader } from './CampBattleHead2';
import type { CampBattleRankItem as Ranked } from './CampBattleRankItem';
import type { CampBattleScheduleItem as Match } from './CampBattleScheduleItem';
import type { TransitionMask as Mask } from './TransitionMask';

/**
 * The two sides of a match mirror each other: the player's name and power run from the left, the
 * opponent's from the right, and the result labels the other way round, towards the middle. The
 * const assertion keeps 'left' a literal type instead of a plain string.
 */
const left = { align: 'left' } as const;
const right = { align: 'right' } as const;
/**
 * Both speech bubbles share this size. The first spans 112 to 512 and the second 208 to 608, which
 * leaves the same 112 to the edge of the 720 wide screen on either side.
 */
const bubble = { size: [400, 88] } as const;
/**
 * Narrower than the bubble, with uneven margins: in the first the text starts 36 after the edge
 * nearest the head and ends 28 before the far edge, in the second the other way round.
 */
const said = { ...look.section, fontSize: 22, size: [336, 34] } as const;

/**
 * The victory picture drops in from three times its size and fully transparent, gaining speed over
 * half a second. Only scale and alpha are given here; the hidden flag with which both pictures
 * start is a separate matter.
 */
const stamp = { seconds: 0.5, from: { scale: 3, alpha: 0 }, ease: 'cubicIn' } as const;

/**
 * Name, result and power of the opponent form group_info2, so they can vanish together, and
 * lab_null, which says that an opponent is awaited, lies on the same plate for that case. The
 * plate and head2 are not in the group and stay. The clock covers the middle of the versus
 * picture, as both are 104 wide from x 308. Each victory picture has its pivot in the centre, so
 * that its stamp shrinks in place, and has a transition of its own because either side may win.
 */
export const CampBattleSelectView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      playerList: use<OwnTeam>('BuZhen/playerbuzhenPrepares', { at: [0, 330], untouchable: true }),
      enemyList: use<EnemyTeam>('BuZhen/enemybuzhenPrepares', { at: [360, 330], untouchable: true }),
      img_victory_1: image('battle/w-win', { at: [100, 540], pivot: [0.5, 0.5], hidden: true }),
      img_victory_2: image('battle/w-win', { at: [470, 540], pivot: [0.5, 0.5], hidden: true }),
    }),
    plate1: image('row', { at: [52, 130], size: [256, 92] }),
    lab_name_1: text({ ...look.section, ...left, at: [112, 144], size: [108, 32] }),
    lab_result_1: text({ ...look.small, ...right, at: [216, 146], size: [84, 28] }),
    lab_power_1: text({ ...look.body, ...left, at: [112, 178], size: [188, 34] }),
    head1: use<HeadCom>('Common/HeadCom', { at: [8, 128] }),
    group_info2: group(),
    plate2: image('row', { at: [412, 130], size: [256, 92] }),
    lab_name_2: text({ ...look.section, ...right, at: [500, 144], size: [108, 32], group: 'group_info2' }),
    lab_result_2: text({ ...look.small, ...left, at: [420, 146], size: [84, 28], group: 'group_info2' }),
    lab_power_2: text({ ...look.body, ...right, at: [420, 178], size: [188, 34], group: 'group_info2' }),
    lab_null: text({ ...look.section, text: '等待对手', at: [420, 160], size: [188, 32], align: 'center' }),
    head2: use<HeadCom>('Common/HeadCom', { at: [616, 128] }),
    versus: image('battle/versus', { at: [308, 124], size: [104, 104] }),
    lab_time: text({
      ...look.cream,
      bold: true,
      fontSize: 40,
      lineHeight: 52,
      at: [308, 150],
      size: [104, 52],
      align: 'center',
    }),
    ...foot({
      head_random_1: use<HeadCom>('Common/HeadCom', { at: [12, 804] }),
      group_chat1: group(),
      bubble1: image('bubbles/plain', { at: [112, 808], ...bubble, group: 'group_chat1' }),
      lab_random_1: text({ ...said, at: [148, 835], group: 'group_chat1' }),
      head_random_2: use<HeadCom>('Common/HeadCom', { at: [612, 804] }),
      group_chat2: group(),
      bubble2: image('bubbles/plain', {
        at: [208, 808],
        ...bubble,
        pivot: [0.5, 0.5],
        scale: [-1, 1],
        group: 'group_chat2',
      }),
      lab_random_2: text({ ...said, at: [236, 835], align: 'right', group: 'group_chat2' }),
      board: image('tips', { at: [8, 920], size: [704, 224] }),
      lab_self_rank: text({ ...look.section, at: [48, 940], size: [300, 32] }),
      lab_self_point: text({ ...look.section, at: [372, 940], size: [300, 32], align: 'right' }),
      list: list<Leader>('CampBattle/CampBattleHead2', {
        at: [24, 984],
        size: [672, 140],
        rows: 'across',
        virtual: true,
        selection: 'none',
        opaque: false,
      }),
    }),
    ...functionDock({
      btn_buzhen: ['布阵', 'dock-formation'],
      btn_saicheng: ['赛程', 'dock-records'],
      btn_rank: ['排行', 'dock-ranking'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '预选赛' }),
    transitionMask: use<Mask>('CampBattle/TransitionMask', { fill: 0 }),
  },
  transitions: {
    won1: { moves: { img_victory_1: stamp } },
    won2: { moves: { img_victory_2: stamp } },
  },
});

/** One of the camp's best eight. */
export const CampBattleHead2 = layout({
  size: [84, 140],
  children: {
    head: use<HeadCom>('Common/HeadCom', { at: [-6, 0], scale: 0.84 }),
    lab_rank: loader({ at: [-4, -4], size: [44, 44] }),
    group_rank: group(),
    rankDisc: image('disc-dark', { at: [0, 0], size: [36, 36], group: 'group_rank' }),
    lab_rank2: text({
      ...look.cream,
      fontSize: 20,
      at: [0, 1],
      size: [36, 34],
      align: 'center',
      group: 'group_rank',
    }),
    lab_name: text({
      ...look.label,
      fontSize: 18,
      lineHeight: 21,
      at: [1, 96],
      size: [82, 42],
      align: 'center',
    }),
  },
});

/**
 * The hint for an empty schedule starts hidden and has to be switched on when there are no
 * matches. The list is 624 wide, exactly the width of its row.
 */
export const CampBattleScheduleView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('赛程'),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 420, title: '暂无赛程', hidden: true }),
    list: list<Match>('CampBattle/CampBattleScheduleItem', { ...rows, at: [48, 104], size: [624, 860] }),
  },
});

/**
 * Takes the ladder's match row apart: the time text is used again under another name, the two
 * server names are left out, and the remaining parts stay in sides.
 */
const { txt_time, txt_leftserverName, txt_rightserverName, ...sides } = foes;

/**
 * The ladder's parts under the names used for this row; only those listed here reach it. The
 * result pictures mirror each other about the middle: the left one ends at 208, and 624 - 208 =
 * 416 is where the right one starts. The button between them is centred, with 238 on both sides.
 */
export const CampBattleScheduleItem = layout({
  size: [624, 216],
  children: {
    card: sides.card,
    jdName: txt_time,
    head0: sides.head0,
    nameLb0: sides.txt_leftName,
    powerLb0: sides.txt_leftpower,
    head1: sides.head1,
    nameLb1: sides.txt_rightName,
    powerLb1: sides.txt_rightpower,
    winImg0: loader({ at: [124, 142], size: [84, 60] }),
    winImg1: loader({ at: [416, 142], size: [84, 60] }),
    lookBt: use<ComBtn1>('Common/ComBtn1', { at: [238, 144], size: [148, 60], title: '回放' }),
  },
});

/**
 * The list ends at 904, sooner than that of the schedule, to leave room for the player's own rank
 * and points at 916.
 */
export const CampBattleRankView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('预选排行'),
    list: list<Ranked>('CampBattle/CampBattleRankItem', { ...rows, at: [48, 104], size: [624, 800] }),
    lab_my_rank: use<UILabel>('Common/TextPlate', { at: [56, 916], size: [296, 44] }),
    lab_my_point: use<UILabel>('Common/TextPlate', { at: [368, 916], size: [296, 44] }),
  },
});

/**
 * The size comes from placeRow. Since children is given after that spread, it replaces any
 * children placeRow may bring, so the parts in place are spread in by themselves. The name may
 * reach to 474 and the points begin at 476; a wider name would run into them.
 */
export const CampBattleRankItem = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [116, 8] }),
    lab_name: text({ ...look.section, at: [224, 20], size: [250, 32] }),
    lab_power: text({ ...look.body, at: [224, 58], size: [250, 34] }),
    lab_point: text({ ...look.section, at: [476, 40], size: [128, 32], align: 'right' }),
  },
});
