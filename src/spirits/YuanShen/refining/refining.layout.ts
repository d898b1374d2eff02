/*
 * Describes the refining page, its windows and their rows as data, with children that the classes
 * use as fields. State arrives through controllers: on the page star two rows of stars stand
 * around an arrow, on the others one row moves to the middle, and on stage the button shifts right
 * to make room for the cost. The page two of rowsCtrl lifts the offerings from 784 to 700, where
 * two rows of 160 and a gap of 8 take 328 of the 336 available. LianShenStarSucc sets typeCtrl by
 * index, so the order of its pages matters.
 */
import { foot, group, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { attributePair } from '@/pets/YiShou/attributePair.layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { attributes, closeHint, stars } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { gate, sage } from '../library/library.layout';
import type { LianShenAttrChangeCom as Change } from './LianShenAttrChangeCom';
import type { LianShenAttrItem as AttributePair } from './LianShenAttrItem';
import type { LianShenGrid as Unit } from './LianShenGrid';
import type { LianShenItem as Offering } from './LianShenItem';
import type { LianShenPaoItem as Bubble } from './LianShenPaoItem';

/**
 * The four bubbles mirror each other about the middle of the page, 360: with a width of 104, the
 * upper pair keeps 132 free on either side and the lower pair 104. Their numbers are the order in
 * which the offerings are handed out, so the upper pair comes first.
 */
const bubble = (x: number, y: number) => use<Bubble>('YuanShen/LianShenPaoItem', { at: [x, y] });
/**
 * The point is the upper left corner of a seal 120 wide, so x 300 centres it on a page of 720. In
 * the window of success each seal stands centred over its stars: 176 and 60 make 236, the middle
 * of a row that starts at 136 and is 200 wide. The code sets the stage name through the title.
 */
const seal = (at: Pair) => use<UILabel>('YuanShen/StageSeal', { at });

/** Refining: what is offered for the next star. */
export const LianShenView = layout({
  size: [720, 1280],
  controllers: { stCtrl: ['star', 'stage', 'complete'], rowsCtrl: ['one', 'two'] },
  children: {
    bg: gate,
    ...middle({
      spineComp: sage,
      item0: bubble(132, 232),
      item1: bubble(484, 232),
      item2: bubble(104, 400),
      item3: bubble(512, 400),
      lookBt: use<IconBtn1>('Common/IconBtn1', { at: [16, 452], title: '属性', icon: 'function-details' }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 572], size: [704, 592] }),
      numImg: seal([300, 516]),
      starList0: {
        ...stars([116, 646], 216, 40),
        when: { stCtrl: { stage: { at: [252, 646] }, complete: { at: [252, 646] } } },
      },
      go: image('go', { at: [346, 644], size: [32, 44], show: { stCtrl: 'star' } }),
      starList1: { ...stars([392, 646], 216, 40), show: { stCtrl: 'star' } },
      list: list<Offering>('YuanShen/LianShenItem', {
        at: [32, 784],
        size: [656, 336],
        rows: 'grid',
        perLine: 2,
        gap: 8,
        align: 'middle',
        selection: 'none',
        opaque: false,
        when: { rowsCtrl: { two: { at: [32, 700] } } },
      }),
      costLb: use<CostLb>('Common/CostLb', { at: [40, 1070], size: [264, 48], show: { stCtrl: 'stage' } }),
      upBt: use<MainBtn>('Common/MainBtn', {
        at: [180, 1048],
        size: [360, 92],
        title: '升星',
        show: { stCtrl: ['star', 'stage'] },
        when: { stCtrl: { stage: { at: [328, 1048], title: '突破' } } },
      }),
      topPlate: use('Common/TextPlate', {
        at: [200, 1068],
        title: '炼神已圆满',
        show: { stCtrl: 'complete' },
      }),
    }),
  },
});

/** A stage of refining, as a seal. */
export const StageSeal = layout({
  kind: 'label',
  size: [120, 120],
  children: {
    disc: image('disc-plain', { fill: 0 }),
    title: text({ ...look.sign, fontSize: 36, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/** A material in a bubble. */
export const LianShenPaoItem = layout({
  size: [104, 104],
  children: {
    effComp: use<SpineEffComp>('Common/SpineEffComp', { fill: 0, untouchable: true }),
    bubble: image('disc-plain', { fill: 0 }),
    itemIcon: loader({ at: [20, 18], size: [64, 64] }),
  },
});

/** How many spirits of a quality the next star needs. */
export const LianShenItem = layout({
  size: [324, 160],
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [16, 24] }),
    nameLb: text({ ...look.section, markup: true, at: [138, 22], size: [180, 36] }),
    lsBt: use<ComBtn1>('Common/ComBtn1', { at: [136, 68], size: [168, 72], title: '炼神' }),
    maxImg: group(),
    tick: image('battle/tick', { at: [132, 76], size: [48, 48], group: 'maxImg' }),
    full: text({ ...look.section, text: '已圆满', at: [190, 84], group: 'maxImg' }),
  },
});

/**
 * Three columns of 192 with gaps of 8 run from 40 to 632, just the width of the well behind them,
 * and they share its top and height as well. A new width must therefore be matched in the well.
 * The texts stay out of the layout because LianShenCostView composes title and value from the
 * table of the quality.
 */
const gain = (x: number) =>
  text({ ...look.section, at: [x, 188], size: [192, 52], align: 'center', verticalAlign: 'middle' });

/** The spirits and materials to offer. */
export const LianShenCostView = layout({
  size: [672, 960],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '炼神' }),
    iconImg: loader({ at: [40, 104], size: [72, 72] }),
    numLb: text({ ...look.itemName, at: [128, 120], size: [120, 40] }),
    tipLb: text({
      ...look.small,
      text: '拥有圆满的{name}元神后，方可投入材料',
      at: [248, 108],
      size: [384, 64],
      verticalAlign: 'middle',
    }),
    gains: image('well', { at: [40, 188], size: [592, 52], alpha: 0.35 }),
    attr0: gain(40),
    attr1: gain(240),
    attr2: gain(440),
    list: list<Unit>('YuanShen/LianShenGrid', {
      at: [32, 256],
      size: [608, 548],
      rows: 'grid',
      perLine: 5,
      gap: [8, 12],
      padding: 8,
      virtual: true,
      selection: 'several',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 400, title: '没有可投入的元神' }),
    ...foot({
      keyBt: use<ComBtn1>('Common/ComBtn1', { at: [84, 844], size: [232, 80], title: '一键选择' }),
      okBt: use<ComBtn0>('Common/ComBtn0', { at: [356, 844], size: [232, 80], title: '确定' }),
    }),
  },
});

/**
 * A cell to pick from. The group drawGroup ties the veil and the tick together, so that both
 * appear on the page yes of selected and neither does on no. The item cell inside is untouchable,
 * which leaves the taps to the button around it, where the list listens for them. The width of 112
 * is bound to the list: five cells, four gaps of 8 and two margins of 8 make its 608, so a wider
 * cell would no longer fit five to a line.
 */
export const LianShenGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    grid: use<GridCom>('Common/GridCom', { fill: 0, untouchable: true }),
    drawGroup: group({ show: { selected: 'yes' } }),
    zhezhaoImg: image('cell-empty', { fill: 0, alpha: 0.6, group: 'drawGroup' }),
    gouImg: image('battle/tick', { centerX: 0, centerY: 0, group: 'drawGroup' }),
  },
});

/** What refining gives by now. */
export const LianShenAttrTips = layout({
  size: [640, 480],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '炼神属性' }),
    ...attributes(
      { at: [48, 112], width: 544 },
      { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
    ),
    stageTitle: use<UILabel>('Tips/SectionTitle', { at: [0, 236], title: '重数属性' }),
    list: list<AttributePair>('YuanShen/LianShenAttrItem', {
      at: [40, 288],
      size: [560, 152],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * Shares the layout of the pets, so a change there shows here too. The class LianShenAttrItem
 * needs its children typeLb0, attrLb0, typeLb1 and attrLb1, and looks the layout up under this
 * exported name.
 */
export const LianShenAttrItem = attributePair;

/** A new star or stage of refining. */
export const LianShenStarSucc = layout({
  size: [720, 1120],
  opaque: false,
  controllers: { typeCtrl: ['star', 'stage'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    numIcon0: seal([176, 568]),
    numIcon1: seal([424, 568]),
    go: image('go', { at: [342, 604], size: [36, 48] }),
    starList0: stars([136, 692], 200, 32),
    starList1: stars([384, 692], 200, 32),
    list: list<Change>('YuanShen/LianShenAttrChangeCom', {
      at: [88, 740],
      size: [544, 340],
      rows: 'down',
      gap: 4,
      selection: 'none',
      opaque: false,
    }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: closeHint,
  },
});

/**
 * One row of the comparison, as wide as its list. The old value is aligned right and ends at 298,
 * and the new one starts at 368, so both stay close to the arrow between them however long the
 * numbers are. With a height of 44 and gaps of 4, seven rows take 332 of the list's 340, and an
 * eighth would reach beyond it. The effect sits at 272 and 22, half the width and height, and lets
 * touches pass.
 */
export const LianShenAttrChangeCom = layout({
  size: [544, 44],
  children: {
    bg: image('well', { fill: 0, alpha: 0.35 }),
    nameLb: text({ ...look.body, at: [16, 5], size: [140, 34] }),
    leftLb: text({ ...look.section, at: [168, 6], size: [130, 32], align: 'right' }),
    arrow: image('go', { at: [322, 8], size: [20, 28] }),
    rightLb: text({ ...look.section, color: ColorUtil.GREEN, at: [368, 6], size: [150, 32] }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [272, 22], untouchable: true }),
  },
});
