/*
 * Describes the rank screen and the cards in its lists as layout data. What several cards have in
 * common, such as the picture with its veil, the count of days and the words of the reward button,
 * is written once and spread into each. Components reach the children by name: RankView uses list
 * and typeList, RankListItem uses longItem, short1 and short2, so a new name here has to be
 * carried over there.
 */
import { drawing, image, layout, list, listOf, loader, type Pair, text, use } from '@/layer/layout';
import { look, VEIL } from '@/ui/look';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { FrameCom } from '@/ui/widgets/frames/FrameCom';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { RankGridItem as Half } from './RankGridItem';
import type { RankItem as Whole } from './RankItem';
import type { RankListItem as Row } from './RankListItem';
import type { RankTypeItem as Mode } from './RankTypeItem';

/**
 * Both lists of the screen take the same place, which works because RankView makes only one of
 * them visible at a time.
 */
const rows = { left: 32, right: 32, top: 308, bottom: 32, rows: 'down', selection: 'none' } as const;

export const RankView = layout({
  size: [720, 1280],
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 96, bottom: 0, title: '排行' }),
    list: list<Row>('Rank/RankListItem', { ...rows, virtual: true }),
    typeList: list<Mode>('Rank/RankTypeItem', rows),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** Since how many days the leader has been first. */
const topMark = listOf(
  { right: 24, top: 22, size: [132, 32], rows: 'line', align: 'end' },
  {
    before: text({ ...look.onPicture, text: '登顶' }),
    dayLb: text({ ...look.onPicture, color: '#ffe08a' }),
    after: text({ ...look.onPicture, text: '天' }),
  },
);

/** A picture on paper, darker where the leader is told. */
const scene = (size: Pair) => ({
  paper: image('row', { fill: 0 }),
  bg: loader({ fill: 12, fit: 'cover' }),
  veil: drawing({ left: 12, right: 12, bottom: 12, size, shape: 'rectangle', color: VEIL, alpha: 0.55 }),
});

/**
 * Spread into the reward button of wide and half cards alike, so picture and title stay the same
 * on both.
 */
const gift = { icon: 'items/giftbox', title: '首达' } as const;

/** A scene with its leader. */
const whole = {
  kind: 'button',
  size: [656, 248],
  pivot: [0.5, 0.5],
  children: {
    ...scene([632, 104]),
    plate: image('plate', { at: [24, 20], size: [168, 48] }),
    boardLb: text({ ...look.title, fontSize: 30, lineHeight: 46, at: [24, 20], size: [168, 48] }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [32, 108], size: [104, 104] }),
    names: listOf(
      { at: [160, 138], size: [372, 48], rows: 'line', gap: 8 },
      {
        jinhuaCom: loader({ size: [48, 48] }),
        nameLb: text({ ...look.onPicture, fontSize: 28, lineHeight: 48 }),
      },
    ),
    valueLb: text({ ...look.onPicture, fontSize: 24, at: [160, 190] }),
    titleComp: use<TitleComp>('Common/TitleComp', { at: [152, 82], size: [168, 50], untouchable: true }),
    emptyLb: text({ ...look.onPicture, fontSize: 28, at: [160, 170], text: '虚位以待' }),
    topMark,
    rewardBtn: use<ThingBtn>('Common/ThingBtn', { right: 28, bottom: 20, ...gift }),
  },
} as const;

/**
 * The wide card and the card of a mode share one description, so a change to it alters both.
 */
export const RankItem = layout(whole);
export const RankTypeItem = layout(whole);

/**
 * Carries the same child names as the wide card, because BoardCard is the base of the components
 * for both. The veil's width follows from the card: 324 less 12 on each side gives 300, as 656
 * gives 632 on the wide one. The mark for days is spread again just to move it from 24 to 20 off
 * the right edge.
 */
export const RankGridItem = layout({
  kind: 'button',
  size: [324, 254],
  pivot: [0.5, 0.5],
  children: {
    ...scene([300, 76]),
    plate: image('plate', { at: [20, 20], size: [120, 44] }),
    boardLb: text({ ...look.title, fontSize: 28, lineHeight: 42, at: [20, 20], size: [120, 44] }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [28, 68], size: [84, 84] }),
    names: listOf(
      { at: [24, 168], size: [204, 40], rows: 'line', gap: 4 },
      {
        jinhuaCom: loader({ size: [40, 40] }),
        nameLb: text({ ...look.onPicture, fontSize: 24, lineHeight: 40 }),
      },
    ),
    valueLb: text({ ...look.onPicture, fontSize: 20, at: [28, 208] }),
    titleComp: use<TitleComp>('Common/TitleComp', { at: [124, 100], size: [140, 42], untouchable: true }),
    emptyLb: text({ ...look.onPicture, fontSize: 24, at: [28, 190], text: '虚位以待' }),
    topMark: { ...topMark, right: 20 },
    rewardBtn: use<ThingBtn>('Common/ThingBtn', { right: 16, bottom: 18, ...gift }),
  },
});

/**
 * The page names are the strings RankListItem assigns to selectedPage. All three cards start at
 * the top of the row, and the state keeps the wide one and the halves from showing together. The
 * second half begins at 332, which leaves 8 after the first one's 324, and ends at 332 + 324 =
 * 656, flush with the row. The height of 260 leaves 12 below a wide card of 248 and 6 below a half
 * of 254.
 */
export const RankListItem = layout({
  size: [656, 260],
  controllers: { state: ['whole', 'halves'] },
  children: {
    longItem: use<Whole>('Rank/RankItem', { at: [0, 0], show: { state: 'whole' } }),
    short1: use<Half>('Rank/RankGridItem', { at: [0, 0], show: { state: 'halves' } }),
    short2: use<Half>('Rank/RankGridItem', { at: [332, 0], show: { state: 'halves' } }),
  },
});
