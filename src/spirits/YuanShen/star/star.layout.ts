/*
 * Lays out the windows for raising a spirit's star: the comparison with its cost, one cost entry,
 * the picker and the celebration. The first switches between 'next' and 'top'; on 'top' the
 * comparison, cost and button vanish, the panel shrinks from 800 to 520 high, and a single well
 * with a plate takes their place. The cost list selects nothing itself, since a tap on an entry
 * opens the picker, whose grid allows several selections. The celebration switches between
 * 'activated' with one grid and 'raised' with an old and a new one.
 */
import { foot, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { closeHint, stars } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { YuanShenCom } from '../slots/YuanShenCom';
import type { YuanShenStarItem as Cost } from './YuanShenStarItem';

/**
 * Centres a text both ways within its box, so short and long descriptions sit alike in their
 * wells.
 */
const centred = { align: 'center', verticalAlign: 'middle' } as const;
/**
 * Spread into what makes sense only while there is a further star. A part of the comparison or
 * cost that lacks it would stay on the page 'top' and lie over the text there.
 */
const onNext = { show: { stateCtrl: 'next' } } as const;
/**
 * One side of the comparison. The wells run from 32 to 296 and from 360 to 624, which leaves 32 at
 * each edge of the 656 wide window and a gap of 64 whose middle, 328, is also that of the 32 wide
 * arrow at 312.
 */
const half = { size: [264, 184], ...onNext } as const;
/**
 * Text inside a well, 16 in from either side: placed at 48 it ends at 280, while its well spans 32
 * to 296. It starts at 516, 12 below the stars, which end at 504, and ends at 620, 12 above the
 * foot of the well at 632. The size stands after the looks, so it wins over any size that they
 * bring.
 */
const deed = { ...look.body, ...centred, size: [232, 104], ...onNext } as const;

/** A spirit rises from the paper that tells of its next star. */
export const YuanShenUpStar = layout({
  size: [656, 1072],
  opaque: false,
  controllers: { stateCtrl: ['next', 'top'] },
  children: {
    sun: use('Common/Sun', { at: [118, 20] }),
    panel: use('Common/Panel', {
      at: [0, 272],
      size: [656, 800],
      when: { stateCtrl: { top: { size: [656, 520] } } },
    }),
    grid: use<YuanShenCom>('Common/YuanShenCom', { at: [272, 174], scale: 2, untouchable: true }),
    nameLb: text({ ...look.itemName, fontSize: 34, at: [32, 352], size: [592, 44], ...centred }),
    desLb: text({ ...look.body, at: [32, 396], size: [592, 36], ...centred }),
    leftWell: image('well', { at: [32, 448], ...half }),
    starList0: { ...stars([48, 468], 232, 36), ...onNext },
    curLb: text({ ...deed, markup: true, at: [48, 516] }),
    go: image('go', { at: [312, 518], size: [32, 44], ...onNext }),
    rightWell: image('well', { at: [360, 448], ...half }),
    starList1: { ...stars([376, 468], 232, 36), ...onNext },
    nextLb: text({ ...deed, markup: true, at: [376, 516] }),
    costTitle: use<UILabel>('Tips/SectionTitle', { at: [8, 656], title: '升星材料', ...onNext }),
    list: list<Cost>('YuanShen/YuanShenStarItem', {
      at: [32, 704],
      size: [592, 156],
      rows: 'across',
      align: 'middle',
      gap: 40,
      selection: 'none',
      opaque: false,
      ...onNext,
    }),
    upBt: use<MainBtn>('Common/MainBtn', { at: [148, 896], size: [360, 96], title: '升星', ...onNext }),
    topWell: image('well', { at: [64, 472], size: [528, 160], show: { stateCtrl: 'top' } }),
    maxDesLb: text({
      ...look.body,
      markup: true,
      ...centred,
      at: [96, 472],
      size: [464, 160],
      show: { stateCtrl: 'top' },
    }),
    topPlate: use('Common/TextPlate', {
      at: [168, 680],
      title: '已达最高星级',
      show: { stateCtrl: 'top' },
    }),
  },
});

/** Something that a star costs: copies of the spirit, or any spirits of a quality. */
export const YuanShenStarItem = layout({
  kind: 'button',
  size: [112, 152],
  pivot: [0.5, 0.5],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [0, 0], untouchable: true }),
    randLb: text({ ...look.section, text: '任意', at: [0, 40], size: [112, 32], align: 'center' }),
    costLb: text({
      ...look.section,
      markup: true,
      left: -16,
      right: -16,
      bottom: 0,
      size: [144, 32],
      align: 'center',
    }),
  },
});

/** The spirits to pay with. */
export const YuanShenStarSelect = layout({
  size: [672, 840],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择元神' }),
    costLb: text({ ...look.section, at: [40, 100], size: [592, 32], align: 'center' }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [32, 148],
      size: [608, 528],
      rows: 'grid',
      perLine: 5,
      gap: [8, 12],
      padding: 8,
      virtual: true,
      selection: 'several',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 300, title: '没有可用的元神' }),
    ...foot({
      cancelBt: use<ComBtn1>('Common/ComBtn1', { at: [84, 724], size: [232, 80], title: '一键选择' }),
      okBt: use<ComBtn0>('Common/ComBtn0', { at: [356, 724], size: [232, 80], title: '确定' }),
    }),
  },
});

/**
 * All grids of the celebration share the height 580 and differ in x alone. 304 is the place of a
 * single one; 184 and 424 lie 120 to either side of it, so the pair is balanced round the same
 * middle. They take no touches.
 */
const cell = (x: number) => use<YuanShenCom>('Common/YuanShenCom', { at: [x, 580], untouchable: true });
/**
 * For the old grid, the arrow and the new grid, which must appear together; the single grid
 * carries the opposite condition, as it would overlap them.
 */
const onRaised = { show: { stateCtrl: 'raised' } } as const;

/** A spirit is activated, or has a new star. */
export const YuanShenUpStarSucc = layout({
  size: [720, 880],
  opaque: false,
  controllers: { stateCtrl: ['activated', 'raised'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    grid: { ...cell(304), show: { stateCtrl: 'activated' } },
    curGrid: { ...cell(184), ...onRaised },
    go: image('go', { at: [342, 612], size: [36, 48], ...onRaised }),
    nextGrid: { ...cell(424), ...onRaised },
    tipLb: text({ ...look.section, at: [88, 708], size: [544, 32], align: 'center' }),
    well: image('well', { at: [88, 756], size: [544, 84] }),
    desLb: text({ ...look.body, markup: true, ...centred, at: [112, 756], size: [496, 84] }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: closeHint,
  },
});
