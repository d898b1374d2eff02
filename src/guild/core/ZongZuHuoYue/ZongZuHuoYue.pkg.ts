/*
 * Lays out the guild's activity page, its task row, the ranking dialog and the ranking row. The
 * page and the dialog name their rows by path, as in ZongZuHuoYue/ZongZuHyItem, so renaming a
 * row's export means changing those strings too. The row classes are imported as Task and Place
 * because their own names are taken here by the layouts. The names of the children are what the
 * component classes read as fields, for example tier0 to tier4 and head0 to head2 on the page.
 */
import { onOwn, place, placeRow, rows } from '@/arenas/Ladder/ladderLists';
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ZongZuHyItem as Task } from './ZongZuHyItem';
import type { ZongZuHyRankItem as Place } from './ZongZuHyRankItem';

/**
 * A milestone with its reward cell and number, of which just the left edge varies. These edges are
 * tied to the SEGMENTS of the page's class: the second cell, at 254, sits at (254 - 96) / 0.556 on
 * the bar, about 284, where that stretch ends at 285.
 */
const tier = (left: number) =>
  use<UIComponent & { readonly grid: GridComStatue; readonly lb: UIText }>('Common/Milestone', {
    at: [left, 512],
  });
/**
 * The text is centred in a width of 200, so its left edge is the middle of the card minus 100. The
 * middle card spans 248 to 472 with its centre at 360, hence 260.
 */
const name = (left: number, top: number) =>
  text({ ...look.section, at: [left, top], size: [200, 32], align: 'center' });
/**
 * Same width and centring as the name, so both line up when given the same left edge. The page
 * places it 44 below the name, for example 356 under 312.
 */
const points = (left: number, top: number) =>
  text({ ...look.body, at: [left, top], size: [200, 34], align: 'center' });

/** The three most active members, what all have reached together, and what can be done. */
export const ChildZongZuHuoYue = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    card1: image('pop', { at: [32, 304], size: [208, 136] }),
    card2: image('pop', { at: [480, 304], size: [208, 136] }),
    card0: image('pop', { at: [248, 272], size: [224, 168] }),
    head0: use<HeadCom>('Common/HeadCom', { at: [300, 176], size: [120, 120] }),
    head1: use<HeadCom>('Common/HeadCom', { at: [86, 228], size: [100, 100] }),
    head2: use<HeadCom>('Common/HeadCom', { at: [534, 228], size: [100, 100] }),
    medal0: loader({ at: [236, 240], size: [72, 72] }),
    medal1: loader({ at: [20, 276], size: [64, 64] }),
    medal2: loader({ at: [468, 276], size: [64, 64] }),
    nameLb0: name(260, 312),
    nameLb1: name(36, 336),
    nameLb2: name(484, 336),
    numLb0: points(260, 356),
    numLb1: points(36, 380),
    numLb2: points(484, 380),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [632, 168], title: '排行', icon: 'function-ranking' }),
    panel: use('Common/Panel', { left: 8, right: 8, top: 440, bottom: 116 }),
    myRankLb: text({ ...look.section, at: [40, 464] }),
    myRankNumLb: text({ ...look.body, at: [232, 463] }),
    myNumLb: text({ ...look.section, at: [400, 464], size: [280, 32], align: 'right' }),
    bar: use<UIBar>('Common/PlainBar', { at: [96, 534], size: [556, 32] }),
    disc: image('disc-plain', { at: [32, 514], size: [72, 72] }),
    allNumLb: text({ ...look.section, fontSize: 22, at: [32, 534], size: [72, 32], align: 'center' }),
    tier0: tier(138),
    tier1: tier(254),
    tier2: tier(377),
    tier3: tier(496),
    tier4: tier(616),
    list: list<Task>('ZongZuHuoYue/ZongZuHyItem', {
      left: 32,
      right: 32,
      top: 632,
      bottom: 136,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * A task row whose right side depends on stateCtrl: the button to go there while running, the
 * button to claim when done, the tick and its label once claimed. The two buttons share one spot,
 * which works because they are shown in different states. The weekly and daily labels share their
 * place in the same way through tagCtrl. These labels stand 172 from the right, clear of the
 * buttons, which reach to 20 + 136 = 156.
 */
export const ZongZuHyItem = layout({
  size: [656, 120],
  controllers: { stateCtrl: ['running', 'done', 'claimed'], tagCtrl: ['weekly', 'daily'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [4, 4] }),
    weekLb: text({ ...look.label, text: '每周', right: 172, top: 14, show: { tagCtrl: 'weekly' } }),
    dayLb: text({ ...look.label, text: '每日', right: 172, top: 14, show: { tagCtrl: 'daily' } }),
    nameLb: text({ ...look.section, at: [132, 20] }),
    desLb: text({ ...look.body, at: [132, 62] }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', {
      right: 20,
      centerY: 0,
      size: [136, 68],
      title: '领取',
      show: { stateCtrl: 'done' },
    }),
    goBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      centerY: 0,
      size: [136, 68],
      title: '前往',
      show: { stateCtrl: 'running' },
    }),
    tick: image('battle/tick', { right: 124, top: 42, size: [36, 36], show: { stateCtrl: 'claimed' } }),
    claimedLb: text({ ...look.section, text: '已领取', right: 28, top: 44, show: { stateCtrl: 'claimed' } }),
  },
});

/**
 * The player's own row is the same component as the rows of the list but stands outside it, so it
 * stays in view while the list scrolls. The list ends at 104 + 768 = 872, and the own row begins
 * 12 below that.
 */
export const ZongZuHuoYueRank = layout({
  size: [704, 1032],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '活跃排行' }),
    list: list<Place>('ZongZuHuoYue/ZongZuHyRankItem', { ...rows, at: [40, 104], size: [624, 768] }),
    ownRow: use<Place>('ZongZuHuoYue/ZongZuHyRankItem', { at: [40, 884] }),
  },
});

/**
 * The shared place parts are spread first, so a child added here under the same name would replace
 * the shared one. The name starts at 224, which is 16 to the right of the head that ends at 120 +
 * 88 = 208.
 */
export const ZongZuHyRankItem = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    nameLb: text({ ...look.section, ...onOwn, at: [224, 40] }),
    numLb: text({ ...look.section, ...onOwn, right: 24, top: 40, align: 'right' }),
  },
});
