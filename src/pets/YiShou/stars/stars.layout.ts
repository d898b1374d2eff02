/*
 * Lays out what a player sees when a pet gains a star or a chaos pet a stage: the page itself, the
 * costs, the selector of materials and the view of success. ChildYiShouStar puts StarCosts and
 * ChaosStages at the same height, and tabCtrl shows one of the two. YiShouStarGrid serves both, as
 * a row of slots in the one and as a single slot in the other. State lies in the controllers: a
 * page name under show or when decides what is seen and where it stands. The 'YiShou/…' paths
 * repeat the export names, so both have to be renamed together.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { attributes, closeHint, price, stars } from '@/ui/widgets/parts';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import { chooser, chosenCount } from '../../chooser.layout';
import { growthRow } from '../growthRow.layout';
import type { ChaosStages as Stages } from './ChaosStages';
import type { StarCosts as Costs } from './StarCosts';
import type { YiShouStarGrid as Slot } from './YiShouStarGrid';
import type { YiShouUpStarSelectGrid as Choice } from './YiShouUpStarSelectGrid';
import type { YiShouUpStarSuccItem as GainRow } from './YiShouUpStarSuccItem';
import type { YsAwakeTab as Step } from './YsAwakeTab';

/**
 * The order of these pages is a contract with StarGrowth, whose numbers serve as page indexes:
 * Early is 0, Immortal 1, Late 2 and Over 3. A page put in between or moved would show the parts
 * of another state, with no error to tell of it. The const assertion keeps the page names literal
 * instead of widening them to plain strings.
 */
const lines = { opaque: false, controllers: { stateCtrl: ['early', 'immortal', 'late', 'over'] } } as const;

/** How a pet gets its next star; a chaos pet its next stage. */
export const ChildYiShouStar = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { tabCtrl: ['plain', 'chaos'] },
  children: {
    ...middle({
      potBt: use<IconBtn1>('Common/IconBtn1', { at: [616, 504], title: '潜能', icon: 'function-potential' }),
    }),
    ...foot({
      costs: use<Costs>('YiShou/StarCosts', { at: [0, 728], show: { tabCtrl: 'plain' } }),
      stages: use<Stages>('YiShou/ChaosStages', { at: [32, 728], show: { tabCtrl: 'chaos' } }),
    }),
  },
});

/**
 * Shared by the two labels beside the star rows, which add their own place, and the second one
 * bold type. The width is bounded by what stands to the right: desLb0 runs from 192 to 342 and the
 * arrow begins at 346, while desLb1 runs from 536 to 686 on a page of 720. A wider label would run
 * into the arrow.
 */
const limit = { ...look.small, size: [150, 32], verticalAlign: 'middle' } as const;
/**
 * Leaves a label out on the immortal and over pages, where the star rows shift into its room. On
 * the immortal page starList0 moves from 40 to 120 and starList1 from 384 to 454; on the over page
 * starList0 stands alone at 287. A label that still showed there, at 192 or 536, would crowd the
 * stars, so a change to those places has to be weighed together with this rule.
 */
const usual = { show: { stateCtrl: ['early', 'late'] } } as const;

/** What a pet has with its next star, and what that costs. */
export const StarCosts = layout({
  ...lines,
  size: [720, 520],
  children: {
    starList0: {
      ...stars([40, 16], 146, 31),
      when: { stateCtrl: { immortal: { at: [120, 16] }, over: { at: [287, 16] } } },
    },
    desLb0: text({ ...limit, at: [192, 14], ...usual }),
    go: image('go', { at: [346, 10], size: [28, 40], show: { stateCtrl: ['early', 'immortal', 'late'] } }),
    starList1: {
      ...stars([384, 16], 146, 31),
      when: { stateCtrl: { immortal: { at: [454, 16] } } },
      show: { stateCtrl: ['early', 'immortal', 'late'] },
    },
    desLb1: text({ ...limit, bold: true, at: [536, 14], ...usual }),
    ...attributes(
      { at: [40, 50], width: 640 },
      { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
      { attrLb00: 'life', attrLb01: 'attack', attrLb02: 'armour', attrLb03: 'ward' },
    ),
    talent: image('row', { at: [32, 166], size: [656, 88], show: { stateCtrl: 'early' } }),
    skillItem: use<SkillComp>('Common/SkillComp', {
      at: [48, 172],
      size: [72, 72],
      show: { stateCtrl: 'early' },
    }),
    tianFuLb: text({
      ...look.small,
      markup: true,
      at: [136, 170],
      size: [540, 80],
      verticalAlign: 'middle',
      show: { stateCtrl: 'early' },
    }),
    xjTips: text({
      ...look.small,
      at: [40, 164],
      size: [640, 28],
      align: 'center',
      show: { stateCtrl: 'immortal' },
    }),
    xjList: list<Step>('YiShou/YsAwakeTab', {
      at: [40, 196],
      size: [640, 62],
      rows: 'across',
      gap: 8,
      show: { stateCtrl: 'immortal' },
    }),
    costList: list<Slot>('YiShou/YiShouStarGrid', {
      at: [32, 266],
      size: [656, 144],
      rows: 'across',
      gap: 64,
      align: 'middle',
      selection: 'none',
      opaque: false,
      show: { stateCtrl: ['early', 'immortal', 'late'] },
    }),
    fullLb: text({
      ...look.section,
      text: '已达到最高星级',
      at: [40, 280],
      size: [640, 64],
      align: 'center',
      show: { stateCtrl: 'over' },
    }),
    xjActiveLb: text({
      ...look.itemName,
      at: [40, 320],
      size: [640, 64],
      align: 'center',
      show: { stateCtrl: 'immortal' },
    }),
    ...price(412, ['costLb'], { upstarBt: '升 星' }),
  },
});

/** One of four steps to the next star; grey until it is taken. */
export const YsAwakeTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [154, 66],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    face: image('row', { fill: 0, when: { selected: { yes: { sprite: 'tab' } } } }),
    stepImg: loader({ at: [16, 9], size: [48, 48] }),
    title: text({ ...look.label, fontSize: 22, at: [72, 0], size: [70, 66], verticalAlign: 'middle' }),
    redImg: image('dot', { right: -6, top: -8, hidden: true }),
  },
});

/** What one part of the cost takes, and how much of it is chosen. */
export const YiShouStarGrid = layout({
  kind: 'button',
  size: [112, 142],
  pivot: [0.5, 0.5],
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
    itemGrid: use<GridCom>('Common/GridCom', { at: [0, 0] }),
    plate: image('plate', { at: [8, 108], size: [96, 34] }),
    costLb: text({
      ...look.cream,
      markup: true,
      fontSize: 20,
      bold: true,
      at: [8, 108],
      size: [96, 32],
      align: 'center',
      verticalAlign: 'middle',
    }),
  },
});

/** Chooses the pets that a star takes. */
export const YiShouUpStarSelect = layout({
  size: [640, 896],
  children: {
    ...chooser<Choice>(896, 'YiShou/YiShouUpStarSelectGrid', '选择材料', '没有可用的材料'),
    costLb: text(chosenCount),
  },
});

/**
 * A cell of the selector, for a pet or for one unit of an item. Both grids fill the same square
 * and are untouchable, so that a tap reaches the button itself and can change its selected page.
 * Ring and tick hang on that page alone. The tick shares its corner with the lock and comes later
 * among the children: the lock spans 74 to 108 across and the tick 70 to 110, so a chosen pet
 * shows the tick over its lock. The ring reaches 6 beyond the cell on each side and needs that
 * much room between cells.
 */
export const YiShouUpStarSelectGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
    itemGrid: use<GridCom>('Common/GridCom', { at: [0, 0], untouchable: true }),
    lockGroup: image('beings/lock', { right: 4, top: 2, size: [34, 40] }),
    ring: image('cell-on', { fill: -6, show: { selected: 'yes' } }),
    tick: image('check-on', { right: 2, top: 2, size: [40, 40], show: { selected: 'yes' } }),
  },
});

/**
 * What the power before and after have in common. The place given here is only a default: each
 * label spreads this first and then sets its own, so at, align and color have to follow the spread
 * to take effect. The two labels span 140 to 320 and 400 to 580, which leaves 80 between them for
 * the mark at 346 and keeps the pair centred on 360, the middle of the page.
 */
const power = { ...look.itemName, at: [0, 0], size: [180, 40], verticalAlign: 'middle' } as const;

/** A pet has a new star. */
export const YiShouUpStarSucc = layout({
  size: [720, 1120],
  opaque: false,
  controllers: { typeCtrl: ['talents', 'levels'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 0 }),
    grid0: use<YiShouCom>('Common/YiShouCom', { at: [176, 572] }),
    go: image('go', { at: [342, 604], size: [36, 48] }),
    grid1: use<YiShouCom>('Common/YiShouCom', { at: [432, 572] }),
    powerLb0: text({ ...power, at: [140, 692], align: 'center' }),
    powerMark: image('power', { at: [346, 698] }),
    powerLb1: text({ ...power, at: [400, 692], align: 'center', color: ColorUtil.GREEN }),
    list: list<GainRow>('YiShou/YiShouUpStarSuccItem', {
      at: [80, 744],
      size: [560, 248],
      rows: 'down',
      gap: 6,
      selection: 'none',
    }),
    starGroup: use<UILabel>('YiShou/NewTalent', { at: [80, 1000], show: { typeCtrl: 'talents' } }),
    levelLb: text({
      ...look.section,
      at: [80, 1000],
      size: [560, 88],
      align: 'center',
      verticalAlign: 'middle',
      show: { typeCtrl: 'levels' },
    }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});

/**
 * Takes the text of the talent as its title, with markup, while the flag before it stays fixed. It
 * is as large as levelLb, 560 by 88, and lies on the same spot in YiShouUpStarSucc, where typeCtrl
 * shows one or the other; a new size for one needs the same for the other. The title ends at 544
 * across and 80 down, so longer texts have 400 by 72 to fit into.
 */
export const NewTalent = layout({
  kind: 'label',
  size: [560, 88],
  children: {
    paper: image('row', { fill: 0 }),
    flag: use<UILabel>('Common/Flag', { at: [16, 26], title: '新天赋' }),
    title: text({ ...look.small, markup: true, at: [144, 8], size: [400, 72], verticalAlign: 'middle' }),
  },
});

/**
 * The row is growthRow as it stands, exported under the name by which the list of YiShouUpStarSucc
 * asks for it. A change to growthRow therefore changes this list too; a row that should differ
 * here needs a layout of its own.
 */
export const YiShouUpStarSuccItem = growthRow;

/** A chaos pet now and with its next stage. */
export const ChaosStages = layout({
  size: [656, 520],
  children: {
    card0: use<YiShouCard>('Common/YiShouCard', { at: [24, -40], scale: 0.66, untouchable: true }),
    go: image('go', { at: [310, 96], size: [36, 48] }),
    card1: use<YiShouCard>('Common/YiShouCard', { at: [410, -40], scale: 0.66, untouchable: true }),
    talent: image('row', { at: [0, 246], size: [656, 88] }),
    xtskill: use<SkillComp>('Common/SkillComp', { at: [10, 250], size: [80, 80] }),
    xtLb: text({ ...look.small, markup: true, at: [104, 250], size: [540, 80], verticalAlign: 'middle' }),
    costGrid: use<Slot>('YiShou/YiShouStarGrid', { at: [96, 356] }),
    hyBt: use<MainBtn>('Common/MainBtn', { at: [296, 412], size: [352, 92], title: '升 阶' }),
    canUpLb: text({
      ...look.body,
      text: '同种异兽中已有更高混元阶者，请先提升它',
      at: [272, 380],
      size: [376, 92],
      align: 'center',
      verticalAlign: 'middle',
    }),
    maxImg: text({
      ...look.section,
      text: '已达到最高混元阶',
      at: [8, 380],
      size: [640, 92],
      align: 'center',
      verticalAlign: 'middle',
    }),
  },
});
