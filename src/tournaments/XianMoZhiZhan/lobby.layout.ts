/*
 * Describes the pages around the war where teams are seen: the list of open teams, the list of
 * teams that reached the top, and the row used by each. Both pages are built on the same shared
 * parts from scene.layout and switch c1 between teams and none, where none shows the empty tip.
 * The rows reuse one seat component, so a change to its size affects both of them.
 */
import { foot, image, layout, list, type Pair, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXianMoZhiZhan2 as SummitRow } from './ComXianMoZhiZhan2';
import type { ComXianMoZhiZhan3 as TeamRow } from './ComXianMoZhiZhan3';
import type { ComXianMoZhiZhanItem3 as Seat } from './ComXianMoZhiZhanItem3';
import { cards, guardians, realms, sheet, term } from './scene.layout';

/** The open teams. */
export const XianMoZhiZhanDuiWuListView = layout({
  size: [720, 1280],
  controllers: { c1: ['teams', 'none'] },
  children: {
    ...realms,
    ...guardians(500, 1.2),
    ...term,
    bg1: sheet,
    list_team: list<TeamRow>('XianMoZhiZhan/ComXianMoZhiZhan3', { ...cards, bottom: 236 }),
    emptyTip: use<UILabel>('Common/EmptyTip', {
      centerX: 0,
      top: 680,
      title: '暂无队伍，快来创建一支',
      show: { c1: 'none' },
    }),
    ...foot({
      btn_shuaxin: use<ComBtn1>('Common/ComBtn1', { at: [56, 1060], size: [240, 76], title: '刷新' }),
      btn_cjdw: use<ComBtn0>('Common/ComBtn0', { at: [320, 1060], size: [344, 76], title: '创建队伍' }),
    }),
  },
});

/**
 * On page full the button reads 已满 instead of 加入; the layout changes only its title, so whether it
 * can be clicked is up to the row's code. The list ends at 8 + 468 = 476, and the button begins at
 * 656 - 20 - 132 = 504.
 */
export const ComXianMoZhiZhan3 = layout({
  size: [656, 164],
  controllers: { c1: ['full', 'open'] },
  children: {
    card: image('row', { fill: 0 }),
    list_hero: list<Seat>('XianMoZhiZhan/ComXianMoZhiZhanItem3', {
      at: [8, 10],
      size: [468, 148],
      rows: 'across',
      selection: 'none',
      opaque: false,
    }),
    btn_add: use<UIButton>('Common/ComBtn1', {
      right: 20,
      centerY: 0,
      size: [132, 72],
      title: '加入',
      when: { c1: { full: { title: '已满' } } },
    }),
  },
});

/**
 * A figure that takes no touches. In the summit view the outer two stand 152 to either side of the
 * middle one at 360, a little higher and smaller (0.88 against 0.95).
 */
const hero = (at: Pair, scale: number) =>
  use<UIRoleSpine>('Common/UIRoleSpine', { at, scale, untouchable: true });

/** The teams that have reached the top; the first one stands above. */
export const XianMoZhiZhanDengDingView = layout({
  size: [720, 1280],
  controllers: { c1: ['teams', 'none'] },
  children: {
    ...realms,
    left: hero([208, 490], 0.88),
    right: hero([512, 490], 0.88),
    middle: hero([360, 504], 0.95),
    ...term,
    bg1: sheet,
    list_dengding: list<SummitRow>('XianMoZhiZhan/ComXianMoZhiZhan2', cards),
    emptyTip: use<UILabel>('Common/EmptyTip', {
      centerX: 0,
      top: 700,
      title: '暂无队伍登顶',
      show: { c1: 'none' },
    }),
  },
});

/**
 * Only the left edge differs between the seats of a summit row, so all three stay on one height.
 */
const seat = (left: number) => use<Seat>('XianMoZhiZhan/ComXianMoZhiZhanItem3', { at: [left, 18] });

/**
 * The seats start 156 apart, at 8, 164 and 320, the same step that 468 / 3 gives in the team row.
 * The time column takes the rest, from 484 to 640.
 */
export const ComXianMoZhiZhan2 = layout({
  size: [656, 180],
  children: {
    card: image('row', { fill: 0 }),
    hero0: seat(8),
    hero1: seat(164),
    hero2: seat(320),
    timeLb: text({
      ...look.small,
      fontSize: 22,
      text: '登顶时间',
      at: [484, 50],
      size: [156, 30],
      align: 'center',
    }),
    txt_time: text({ ...look.itemName, fontSize: 32, at: [484, 84], size: [156, 44], align: 'center' }),
  },
});
