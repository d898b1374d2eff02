/*
 * Lays out the screen where a team is placed, both for editing a formation and for the moment
 * before a fight. The controller c1 switches between the two: parts spread with fight or edit show
 * on one page only, and parts without either stay on both. That is why some of them may lie on top
 * of each other, such as the tabs and the enemy's half of the scale. The field, the strength
 * display and the buttons are grouped as plain objects and spread into the one view, so their
 * names must not clash.
 */
import { foot, image, layout, list, listOf, loader, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import type { BuZhenGridCom } from './BuZhenGridCom';
import type { playerbuzhenSeatLaout } from './playerbuzhenSeatLaout';

export * from './auras.layout';
export * from './seats.layout';

/**
 * Spread into a part to tie it to this page. It sets show as a whole, so a part cannot keep
 * another show beside it.
 */
const fight = { show: { c1: 'fight' } } as const;
const edit = { show: { c1: 'edit' } } as const;

/**
 * Used for both sides, but the enemy's line puts the power before the name, so that the two lines
 * mirror each other.
 */
const name = text({ ...look.onPicture, lineHeight: 44 });
const power = text({ ...look.onPicture, fontSize: 26, lineHeight: 44 });
/**
 * The two lines keep 8 from the middle at 360: the own one ends at 112 + 240 = 352, the enemy's
 * starts at 368.
 */
const names = { rows: 'line', gap: 8, size: [240, 44] } as const;
/** Up to eight, left of the player's figure. */
const artefacts = {
  rows: 'grid',
  perLine: 4,
  gap: 6,
  selection: 'none',
  opaque: false,
  size: [466, 230],
  scale: 0.4,
} as const;
/**
 * Centred on the point where a figure stands: 264 + 96 / 2 = 312 and 296 + 32 / 2 = 312, which is
 * where selfNode is. Whoever moves a figure has to move its shadow as well.
 */
const shadow = { size: [96, 32], hidden: true } as const;

/** The battle's own field, with who stands on it. */
const field = {
  bg: loader({ at: [-20, -446], size: [760, 1726], endless: true }),
  img_selfheidi: image('battle/shadow', { ...shadow, at: [264, 296] }),
  img_enemyheidi: image('battle/shadow', { ...shadow, at: [360, 296] }),
  selfNode: use<UIRoleSpine>('Common/UIRoleSpine', { at: [312, 312], scale: 0.42 }),
  enemyNode: use<UIRoleSpine>('Common/UIRoleSpine', { at: [408, 312], scale: 0.42 }),
  playerSeatLatout: use<playerbuzhenSeatLaout>('BuZhen/playerbuzhenSeatLaout', { at: [0, 325] }),
  btn_jibanjihuo: use<UIButton>('BuZhen/comBuzhenCheckBox', { at: [16, 748], title: '隐藏羁绊' }),
};

/** How strong both sides are, and what strengthens them. */
const strength = {
  scale: image('battle/scale', { at: [92, 130], size: [536, 44], ...fight }),
  ownScale: image('battle/scale', { at: [92, 130], size: [276, 44], ...edit }),
  ownShare: image('battle/scale-own', { at: [98, 136], size: [262, 32] }),
  enemyShare: image('battle/scale-foe', { at: [360, 136], size: [262, 32], ...fight }),
  img_enemyfigth: image('battle/tongue', { at: [336, 116], ...fight }),
  ownNames: listOf({ ...names, at: [112, 130] }, { nameLb: name, powerLb: power }),
  enemyNames: listOf(
    { ...names, at: [368, 130], align: 'end', ...fight },
    { enemyPowerLb: power, enemyNameLb: name },
  ),
  btn_xuanyuan: use<UIButton>('BuZhen/AuraBtn', { at: [8, 100] }),
  btn_xuanyuan1: use<UIButton>('BuZhen/AuraBtn', { at: [608, 100], ...fight }),
  leftFabaoList: list<GridFabao>('Common/GridFabao', { ...artefacts, at: [104, 180] }),
  rightFabaoList: list<GridFabao>('Common/GridFabao', {
    ...artefacts,
    at: [430, 180],
    align: 'end',
    ...fight,
  }),
};

/** The tutorial points to these places. */
const buttons = {
  ...row(
    { at: [40, 1085], gap: 16 },
    {
      btn_upAll: use<ComBtn1>('Common/ComBtn1', { size: [312, 72], title: '一键上阵', ...edit }),
      btn_save: use<ComBtn0>('Common/ComBtn0', { size: [312, 72], title: '保存', ...edit }),
    },
  ),
  ...row(
    { at: [40, 1085], gap: 16 },
    {
      btn_chalsave: use<ComBtn1>('Common/ComBtn1', { size: [136, 72], title: '保存', ...fight }),
      btn_chalupall: use<ComBtn1>('Common/ComBtn1', { size: [200, 72], title: '一键上阵', ...fight }),
      btn_challenge: use<ComBtn0>('Common/ComBtn0', { size: [272, 72], title: '挑战', ...fight }),
    },
  ),
};

/**
 * The pages of c1 must be spelled as in fight and edit. Both rows of buttons start at [40, 1085]
 * and are 640 wide, 312 + 16 + 312 and 136 + 16 + 200 + 16 + 272, so changing the page swaps them
 * in place. The list of pets above them ends at 832 + 236 = 1068.
 */
export const DeployTroopsView = layout({
  size: [720, 1280],
  controllers: { c1: ['edit', 'fight'], viewCtrl: ['page'] },
  children: {
    ...foot(field),
    ...strength,
    types: image('track', { at: [376, 124], size: [328, 72], ...edit }),
    tabList: list<UIButton>('Common/TabBtn4', { at: [384, 124], size: [312, 72], rows: 'across', ...edit }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 808], size: [704, 464] }),
      list_sele: list<BuZhenGridCom>('Common/BuZhenGridCom', {
        at: [30, 832],
        size: [660, 236],
        rows: 'grid',
        perLine: 6,
        gap: [0, 4],
        padding: [0, 10],
        virtual: true,
        selection: 'none',
      }),
      ...buttons,
      channel: image('track', { at: [32, 1172], size: [656, 76] }),
      categoryList: list<CampTab>('Common/CampTab', {
        at: [39, 1174],
        size: [642, 72],
        rows: 'across',
        gap: -6,
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '布阵' }),
  },
});
