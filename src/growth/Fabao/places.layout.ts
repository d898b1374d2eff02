/*
 * Lays out where artefacts are placed: a view with eight places round the player's figure, the
 * place itself, and a dialog that shows places in small above a list of artefacts to choose from.
 * FabaoBattleItem serves both the view and the dialog, so a change to its size of 144 affects
 * both. It takes its states and cell pictures from the list layout, which keeps the quality frames
 * alike on cards and places.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import { line, stars } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { FabaoBattleItem as Place } from './FabaoBattleItem';
import type { FabaoBattleTipsItem as Choice } from './FabaoBattleTipsItem';
import type { FabaoHead as SkillHead } from './FabaoHead';
import { cells, QUALITIES } from './list.layout';

/**
 * The places are mirrored about the middle of the 720 wide view: with a width of 144, the x of a
 * pair add up to 576, as in 158 + 418 or 38 + 538.
 */
const place = (x: number, y: number) => use<Place>('Fabao/FabaoBattleItem', { at: [x, y] });

/** The places stand round the player. */
export const FabaoBattleView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [60, 352], size: [600, 600] }),
      stand: image('stand', { at: [190, 816], size: [340, 144] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 872], untouchable: true }),
      item1: place(158, 244),
      item2: place(418, 244),
      item3: place(38, 424),
      item4: place(538, 424),
      item5: place(20, 620),
      item6: place(556, 620),
      item7: place(66, 812),
      item8: place(510, 812),
    }),
    ...foot({
      xiexiaBtn: use<ComBtn1>('Common/ComBtn1', { at: [84, 1064], size: [264, 80], title: '一键卸下' }),
      chuzhanBtn: use<ComBtn0>('Common/ComBtn0', { at: [372, 1064], size: [264, 80], title: '一键出战' }),
    }),
  },
});

/** A place for an artefact: closed, free or taken. */
export const FabaoBattleItem = layout({
  kind: 'button',
  size: [144, 144],
  pivot: [0.5, 0.5],
  controllers: { c1: QUALITIES },
  children: {
    bg: image('places/zone', { fill: 0, when: { c1: cells } }),
    ItemIcon: loader({ at: [20, 12], size: [104, 100] }),
    addImg: image('plus', { at: [36, 36], size: [72, 72] }),
    lockImg: image('beings/lock', { at: [46, 16], size: [52, 58] }),
    lockLb: text({
      ...look.cream,
      fontSize: 20,
      lineHeight: 24,
      bold: true,
      at: [12, 76],
      size: [120, 56],
      align: 'center',
      verticalAlign: 'middle',
    }),
    starImg: image('star-off', { centerX: 0, bottom: 8, size: [28, 28] }),
    list: stars([0, 108], 144, 28),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/**
 * Four places of 144, three gaps of 40 and a padding of 36 at both ends make the upper list 768
 * wide. Scaled by 0.77 it takes about 591 by 265, which fits on the shelf of 624 by 296.
 */
export const FabaoBattleTipsView = layout({
  size: [672, 1024],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择法宝' }),
    shelf: image('track', { at: [24, 96], size: [624, 296] }),
    itemList: list<Place>('Fabao/FabaoBattleItem', {
      at: [40, 112],
      size: [768, 344],
      scale: 0.77,
      rows: 'grid',
      perLine: 4,
      gap: [40, 24],
      padding: [36, 12],
      selection: 'none',
      opaque: false,
    }),
    list: list<Choice>('Fabao/FabaoBattleTipsItem', {
      at: [24, 404],
      size: [624, 588],
      rows: 'down',
      gap: 12,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 580, title: '还没有激活的法宝' }),
  },
});

/**
 * Both buttons of a row share this spot, since c1 shows one of them at a time.
 */
const answer = { right: 24, centerY: 0, size: [176, 76] } as const;

/**
 * The skill ring ends at 300 + 104 = 404 and the button begins at 624 - 24 - 176 = 424, so only 20
 * are left between them.
 */
export const FabaoBattleTipsItem = layout({
  size: [624, 128],
  controllers: { c1: ['placed', 'home'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridFabao>('Common/GridFabao', { at: [20, 8] }),
    nameLb: text({ ...line.title, at: [152, 47], size: [140, 34] }),
    fabaoHead: use<SkillHead>('Fabao/FabaoHead', { at: [300, 12] }),
    chuzhanBtn: use<ComBtn0>('Common/ComBtn0', { ...answer, title: '出战', show: { c1: 'home' } }),
    xiexiaBtn: use<ComBtn1>('Common/ComBtn1', { ...answer, title: '卸下', show: { c1: 'placed' } }),
  },
});
