/*
 * Describes the artefact pages as data: the main view with its frame, the list, the pair that
 * forms a row of it, the card and the skill ring. Children name other layouts by path, so the list
 * is built of FabaoItemGro rows, each of which holds two FabaoItem cards, and a card carries a
 * FabaoHead. Controllers name the states of a layout, and show or when ties a child to them.
 * Coordinates are fixed numbers, so the sizes of nested layouts have to agree.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { stars } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { FabaoHead as SkillHead } from './FabaoHead';
import type { FabaoItem as Card } from './FabaoItem';
import type { FabaoItemGro as CardPair } from './FabaoItemGro';

/** The pages lie above the scenery and below the frame. */
export const FabaoMainView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['places', 'list'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '法宝' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The list is 720 - 24 - 24 = 672 wide, and the padding of 8 on both sides leaves 656, just the
 * width of a FabaoItemGro. It starts at 292, where the tabs end (212 + 80), and stops at 1280 -
 * 212 = 1068, above the buttons at 1074. In the foot, the plate and both buttons fill the span
 * from 32 to 688 with gaps of 16, so widening one means narrowing another.
 */
export const FabaoTuView = layout({
  size: [720, 1280],
  children: {
    paper: image('pop', { left: 8, right: 8, top: 176, bottom: 116 }),
    channel: image('track', { at: [32, 212], size: [656, 80] }),
    tab: list<SysTab>('Common/SysTab', { at: [40, 212], size: [640, 80], rows: 'across' }),
    list: list<CardPair>('Fabao/FabaoItemGro', {
      left: 24,
      right: 24,
      top: 292,
      bottom: 212,
      rows: 'down',
      gap: 8,
      padding: 8,
      virtual: true,
      selection: 'none',
    }),
    ...foot({
      plate: image('plate', { at: [32, 1082], size: [352, 52] }),
      contentLb: text({
        ...look.cream,
        markup: true,
        fontSize: 20,
        bold: true,
        at: [44, 1082],
        size: [328, 50],
        align: 'center',
        verticalAlign: 'middle',
      }),
      breakBtn: use<ComBtn1>('Common/ComBtn1', { at: [400, 1074], size: [136, 68], title: '分解' }),
      exchangeBtn: use<ComBtn0>('Common/ComBtn0', { at: [552, 1074], size: [136, 68], title: '兑换' }),
    }),
  },
});

/** Two artefacts side by side. */
export const FabaoItemGro = layout({
  size: [656, 248],
  children: {
    item1: use<Card>('Fabao/FabaoItem', { at: [0, 0] }),
    item2: use<Card>('Fabao/FabaoItem', { at: [332, 0] }),
  },
});

/** The qualities that artefacts have, by their numbers. */
export const QUALITIES = ['none', 'q1', 'q2', 'q3', 'q4', 'q5'] as const;
/** The cell of each quality: cells are stretched like frames. */
export const cells = { q3: { sprite: 'cell3' }, q4: { sprite: 'cell4' }, q5: { sprite: 'cell5' } } as const;

/**
 * c3 follows the order of QUALITIES, so a quality number is also the index of its state; cells
 * names pictures from q3 up only. The star row, the bar and the activation flag overlap in the
 * bottom strip without a show condition, so the layout does not choose between them. The grey star
 * is centred at 154, the middle of the star row (64 + 90). The name has a column 44 wide, enough
 * for one character of size 34 per line, and four lines of 36.
 */
export const FabaoItem = layout({
  kind: 'button',
  size: [324, 248],
  pivot: [0.5, 0.5],
  controllers: { c1: ['artefact', 'page'], c2: ['closed', 'plain', 'starred'], c3: QUALITIES },
  children: {
    bg: image('cell3', { fill: 0, when: { c3: cells } }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [172, 112], untouchable: true }),
    disc: image('disc-plain', { at: [8, 8], size: [56, 56] }),
    tabIcon: loader({ at: [8, 8], size: [56, 56] }),
    jieLb: text({ ...look.onLight, fontSize: 20, at: [68, 22], show: { c1: 'artefact' } }),
    nameLb: text({
      ...look.sign,
      fontSize: 34,
      lineHeight: 36,
      outline: look.onLight.outline,
      at: [14, 68],
      size: [44, 150],
    }),
    searchBtn: use<UIButton>('Common/LensBtn', { right: 10, top: 10 }),
    battleImg: image('beings/out', { right: 14, top: 64 }),
    grayStar: image('star-off', { at: [138, 202], size: [32, 32], show: { c2: 'plain' } }),
    list: stars([64, 202], 180, 32),
    bar: use<UIBar>('Common/BarCom0', { at: [58, 202], size: [180, 32] }),
    activeImg: use<UILabel>('Common/Flag', { at: [94, 192], size: [120, 44], title: '激活' }),
    upImg: use<UILabel>('Common/Flag', { right: 14, bottom: 12, size: [84, 44], title: '升级' }),
    head: use<SkillHead>('Fabao/FabaoHead', {
      right: 4,
      bottom: 4,
      size: [80, 80],
      show: { c1: 'artefact' },
    }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/** A skill in its ring, with its level. */
export const FabaoHead = layout({
  kind: 'button',
  size: [104, 104],
  pivot: [0.5, 0.5],
  children: {
    headImg: loader({ fill: 8 }),
    frameImg: image('ring', { fill: 0 }),
    levelLb: text({ ...look.onPicture, right: -4, bottom: 0 }),
  },
});
