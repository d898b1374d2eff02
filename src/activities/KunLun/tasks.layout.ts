/*
 * Describes the screens for tasks, point sources and ranking, with the rows that fill their lists.
 * Tasks and sources share the event's common parts and hang their lists at the foot, while the
 * ranking is a dialog of its own. The layouts hold every variant of a row at once, and controller
 * pages decide which parts show, where they stand and how they are coloured.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods, line, tabs } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { eventPlace } from '../container/eventPlace.layout';
import type { KunLunActiveItem as Source } from './KunLunActiveItem';
import type { KunLunCard as Card } from './KunLunCard';
import type { KunLunRanItem as Place } from './KunLunRanItem';
import type { KunLunTaskItem as Task } from './KunLunTaskItem';

/**
 * The tabs begin at 568, so the list starts lower, at 656, and ends at 1128. That is also where
 * the list of KunLunActiveView ends.
 */
export const KunLunTaskView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['challenge', 'day'] },
  children: {
    ...eventPlace,
    ...foot({
      ...tabs(568, 'tabCtrl', { challengeBtn: '挑战任务', dayTaskBtn: '日常任务' }),
      list: list<Task>('KunLun/KunLunTaskItem', { ...rows, at: [32, 656], size: [656, 472] }),
    }),
  },
});

/**
 * The two buttons and the claimed label each belong to a different page of c1, so just one of them
 * shows. That is why both buttons can use the same place from line.action.
 */
export const KunLunTaskItem = layout({
  size: [656, 136],
  controllers: { c1: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, markup: true, at: [20, 12], size: [460, 32] }),
    rewardList: goods([20, 48], 4),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前 往', show: { c1: 'running' } }),
    getBtn: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领 取', show: { c1: 'done' } }),
    overLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});

/**
 * The negative horizontal scale mirrors the figure; its height is still drawn at 0.8. Without tabs
 * the list can start at 568.
 */
export const KunLunActiveView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 520], scale: [-0.8, 0.8], untouchable: true }),
    }),
    ...foot({ list: list<Source>('KunLun/KunLunActiveItem', { ...rows, at: [32, 568], size: [656, 560] }) }),
  },
});

/**
 * Its height of 124 with 12 above and below fills the 148 of a KunLunActiveItem, on whichever side
 * the card stands.
 */
export const KunLunCard = layout({
  size: [140, 124],
  children: { cardImg: loader({ fill: 0, fit: 'scale' }) },
});

/** Every other one has its card on the right. */
export const KunLunActiveItem = layout({
  size: [656, 148],
  controllers: { c1: ['even', 'odd'], c2: ['full', 'open'] },
  children: {
    paper: image('row', { fill: 0 }),
    card: use<Card>('KunLun/KunLunCard', { at: [20, 12], when: { c1: { odd: { at: [356, 12] } } } }),
    titleLb: text({ ...look.itemName, fontSize: 26, at: [176, 14], when: { c1: { odd: { at: [24, 14] } } } }),
    desLb: text({ ...look.small, at: [176, 56], when: { c1: { odd: { at: [24, 56] } } } }),
    progressLb: text({ ...look.label, at: [176, 94], when: { c1: { odd: { at: [24, 94] } } } }),
    goBtn: use<ComBtn1>('Common/ComBtn1', {
      ...line.action,
      title: '前 往',
      when: { c2: { full: { greyed: true } } },
    }),
  },
});

/**
 * The player's own place uses the same row as the list, at the same left edge. The list ends at
 * 848 and that row starts at 860, so a taller list would run into it.
 */
export const KunLunRankView = layout({
  size: [720, 1000],
  controllers: { c1: ['ranks', 'rewards'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { at: [8, 0], size: [704, 1000], title: '昆仑排行' }),
    ...tabs(100, 'c1', { rankBtn: '排行榜', rewardBtn: '排行奖励' }),
    list: list<Place>('KunLun/KunLunRanItem', { ...rows, at: [32, 196], size: [656, 652] }),
    /** Until the ranking has come, nobody can say where the player stands. */
    myItem: use<Place>('KunLun/KunLunRanItem', { at: [32, 860], hidden: true }),
  },
});

/**
 * Meant to be spread into the labels of a row, to turn them light on the own page where the paper
 * changes to 'track'. A label with a further `when` must merge the two by hand, because a later
 * key replaces the whole object.
 */
const own = { when: { c1: { own: { color: look.cream.color } } } } as const;

/**
 * One row serves two lists: c3 shows head and name for a ranking, or goods from the same left edge
 * of 124 for a bracket. Medal and number share the centre 56, 52 (20 + 36 and 4 + 52 across), so
 * switching rankCtr does not shift the place. Both score labels hang on the right edge without a
 * page of their own, so text in both would overlap.
 */
export const KunLunRanItem = layout({
  size: [656, 104],
  controllers: { c1: ['other', 'own'], rankCtr: ['medal', 'number'], c3: ['ranking', 'bracket'] },
  children: {
    paper: image('row', { fill: 0, when: { c1: { own: { sprite: 'track' } } } }),
    indxeImg: loader({ at: [20, 16], size: [72, 72], show: { rankCtr: 'medal' } }),
    indexLb: text({
      ...look.itemName,
      ...own,
      fontSize: 26,
      at: [4, 33],
      size: [104, 38],
      align: 'center',
      show: { rankCtr: 'number' },
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [124, 10], size: [84, 84], show: { c3: 'ranking' } }),
    nameLb: text({ ...look.section, ...own, at: [228, 36], show: { c3: 'ranking' } }),
    scoreLb: text({ ...look.section, ...own, right: 28, top: 36, align: 'right' }),
    scoreLb2: text({ ...look.small, ...own, right: 28, top: 38, align: 'right' }),
    rewardList: { ...goods([124, 14], 5), show: { c3: 'bracket' } },
  },
});
