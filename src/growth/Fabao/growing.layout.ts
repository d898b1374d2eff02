/*
 * Lays out the screen on which an artefact is raised, with the small parts it is made of: a cost,
 * a material, and the dialog that lists the stages with its rows. The large screen carries two
 * pages in one panel, and its controller c1 decides which of them is seen. The portrait, arrows,
 * name and stars belong to neither page and stay in place on both. Texts, counts and states are
 * filled in by the view classes, which reach the children by the names given here.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { PathStep } from '@/ui/widgets/growth/PathStep';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { stars } from '@/ui/widgets/parts';
import type { NamePlaque } from '@/ui/widgets/places/NamePlaque';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { FabaoCostItem as Cost } from './FabaoCostItem';
import type { FabaoHead as SkillHead } from './FabaoHead';
import type { FabaoTemperAttrItem as StageRow } from './FabaoTemperAttrItem';
import type { FabaoTemperItem as Material } from './FabaoTemperItem';

/**
 * Spread into a child to show it only on the star page. The page name has to match one in the
 * controllers of FabaoTemperView, and as const keeps it a literal instead of a plain string.
 */
const onStar = { show: { c1: 'star' } } as const;
/**
 * The counterpart for the tempering page; a child with neither of the two is seen on both.
 */
const onTemper = { show: { c1: 'temper' } } as const;

/**
 * The plate that stands where there is nothing left to raise. Both pages use it and spread the
 * result to add their condition; the tempering page also overrides the top, 1074 instead of 940,
 * which puts it at the height of its buttons.
 */
const done = (title: string) => use('Common/TextPlate', { centerX: 0, top: 940, size: [320, 48], title });

/**
 * The order of the pages of c1 is that of TABS in the view class, which selects them by index, so
 * the two have to change together. Both pages use the same area of the panel: the skill head of
 * one and the help button of the other would overlap without their conditions. The list of
 * materials fits three rows exactly, 3 times 84 and 2 gaps of 6 making 264. It selects nothing by
 * itself, since the view keeps the choice and each row shows it through selectImg.
 */
export const FabaoTemperView = layout({
  size: [720, 1280],
  controllers: { c1: ['star', 'temper'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 408], scale: 1.28, untouchable: true }),
      leftBtn: use<UIButton>('Common/PrevBtn', { at: [12, 352] }),
      rightBtn: use<UIButton>('Common/NextBtn', { at: [620, 352] }),
      head: use<SkillHead>('Fabao/FabaoHead', { at: [16, 552] }),
      itemNameLb: text({ ...look.onPicture, at: [0, 660], size: [136, 28], align: 'center' }),
      starSearchBtn: use<IconBtn1>('Common/IconBtn1', {
        at: [616, 580],
        title: '属性',
        icon: 'function-details',
      }),
    }),
    nameLb: use<NamePlaque>('Common/NamePlaque', { centerX: 0, top: 20 }),
    grayStarImg: image('star-off', { centerX: 0, top: 118, size: [44, 44] }),
    starList: stars([160, 118], 400, 44),
    ...foot({
      panel: use('Common/Panel', { at: [8, 704], size: [704, 460] }),
      path: list<PathStep>('Common/PathStep', {
        at: [40, 740],
        size: [640, 144],
        rows: 'across',
        selection: 'none',
        opaque: false,
        ...onStar,
      }),
      starHead: use<SkillHead>('Fabao/FabaoHead', { at: [564, 724], ...onStar }),
      starHeadLb: use<UILabel>('Common/Flag', { at: [560, 696], title: '技能升级', ...onStar }),
      costItem0: use<Cost>('Fabao/FabaoCostItem', { at: [236, 900], ...onStar }),
      costItem1: use<Cost>('Fabao/FabaoCostItem', { at: [372, 900], ...onStar }),
      maxStarImg: { ...done('已达最高星级'), ...onStar },
      upStarBtn: use<MainBtn>('Common/MainBtn', { at: [180, 1036], ...onStar }),

      bufflb: text({
        ...look.section,
        markup: true,
        at: [120, 734],
        size: [480, 32],
        align: 'center',
        ...onTemper,
      }),
      helpBtn: use<UIButton>('Common/HelpBtn', { at: [624, 716], size: [64, 64], ...onTemper }),
      temperList: list<Material>('Fabao/FabaoTemperItem', {
        at: [40, 784],
        size: [640, 264],
        rows: 'down',
        gap: 6,
        selection: 'none',
        opaque: false,
        ...onTemper,
      }),
      upBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [48, 1056],
        size: [296, 84],
        title: '淬炼一次',
        ...onTemper,
      }),
      allupBtn: use<MainBtn>('Common/MainBtn', {
        at: [376, 1056],
        size: [296, 84],
        title: '全部淬炼',
        ...onTemper,
      }),
      maxImg: { ...done('已淬炼至最高阶'), top: 1074, ...onTemper },
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
  },
});

/** What a step costs, beside what the player has. */
export const FabaoCostItem = layout({
  size: [112, 112],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [0, 0] }),
    starCostLb: text({
      ...look.onPicture,
      markup: true,
      left: -8,
      right: -8,
      bottom: 6,
      align: 'center',
      size: [128, 28],
    }),
  },
});

/** A material of tempering, and how much of it the stage has had. */
export const FabaoTemperItem = layout({
  kind: 'button',
  size: [640, 84],
  pivot: [0.5, 0.5],
  controllers: { c1: ['open', 'full'] },
  children: {
    paper: image('row', { fill: 0 }),
    selectImg: image('cell-on', { fill: -4, hidden: true }),
    grid: use<GridCom>('Common/GridCom', { at: [8, 6], pivot: [0, 0], scale: 72 / 112 }),
    nameLb: text({ ...look.section, markup: true, at: [96, 10], size: [180, 32] }),
    xiaoguoLb: text({ ...look.small, markup: true, at: [96, 44], size: [180, 28] }),
    bar: use<UIBar>('Common/BarCom0', { at: [288, 26], size: [264, 32] }),
    checkBtn: use<UIButton>('Common/CheckBox', {
      at: [572, 14],
      size: [56, 56],
      untouchable: true,
      show: { c1: 'open' },
    }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/** What each stage of tempering gives. */
export const FabaoTemperAttrView = layout({
  size: [560, 720],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '淬炼加成' }),
    list: list<StageRow>('Fabao/FabaoTemperAttrItem', {
      at: [32, 104],
      size: [496, 584],
      rows: 'down',
      selection: 'none',
    }),
  },
});

/**
 * One line of the dialog above, as wide as its list. The row class picks the page of c1, and on
 * 'ahead' the text fades to 0.7, in addition to the grey of its value. The view shows bg on every
 * second row only. The text needs markup, because the value comes with its own colour.
 */
export const FabaoTemperAttrItem = layout({
  size: [496, 56],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    bg: image('well', { fill: 0, alpha: 0.35 }),
    contentLb: text({
      ...look.body,
      markup: true,
      left: 24,
      right: 24,
      centerY: 0,
      size: [448, 34],
      when: { c1: { ahead: { alpha: 0.7 } } },
    }),
  },
});
