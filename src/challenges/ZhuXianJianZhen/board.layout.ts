/*
 * Lays out the dungeon screen and the single cell that it repeats over the board. The cells are
 * generated from ROWS, which gives each row its height and scale, and the same scales are used
 * again inside the cell through its c1 controller. A cell has no size of its own, so its position
 * on the board is the middle of its stone. The parts for the boss and for the entry to a layer sit
 * in the groups bossGro and enterGro, which start hidden.
 */
import { foot, group, image, layout, loader, middle, type Pair, type Part, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import { functionDock } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import { CELLS, CELLS_A_ROW } from './layers';
import { tabIndex } from './ZhuXianJIanConst';
import type { ZhuXianJianZhenItem as Cell } from './ZhuXianJianZhenItem';

/** Each row of the board is nearer and larger: the height of its stones, and its scale. */
const ROWS = [
  [486, 0.78],
  [582, 0.85],
  [686, 0.93],
  [800, 1.02],
  [924, 1.12],
] as const;
/**
 * Distance between neighbouring stones at scale 1. Multiplied by the row's scale it gives about 98
 * in the farthest row and 141 in the nearest, so the columns spread towards the viewer.
 */
const COLUMN = 126;

type Places = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18 | 19 | 20;
/**
 * Names item1 to item25 one by one, so that code using the view gets typed cells. The union is
 * written by hand and does not follow CELLS; both have to be changed together.
 */
type Board = { readonly [Place in Places | 21 | 22 | 23 | 24 | 25 as `item${Place}`]: Part<Cell> };

/**
 * Object.fromEntries loses the exact key names, hence the cast through unknown. The compiler
 * therefore does not check that the generated names match Board.
 */
const board = Object.fromEntries(
  Array.from({ length: CELLS }, (_, index) => {
    // The fallback to the first row satisfies the type of an indexed read. A sixth row of cells
    // would land on top of the first, so ROWS needs an entry for each row in use.
    const [y, scale] = ROWS[Math.floor(index / CELLS_A_ROW)] ?? ROWS[0];
    // Subtracting 2 puts the third column on the centre line, x = 360, which suits rows of five.
    // With such rows index 0 gives 360 - 2 * 126 * 0.78 = 163.44 at height 486, and index 24 gives
    // 360 + 2 * 126 * 1.12 = 642.24 at height 924.
    const at = [360 + ((index % CELLS_A_ROW) - 2) * COLUMN * scale, y] as const;
    return [
      `item${index + 1}`,
      use<Cell>('ZhuXianJianZhen/ZhuXianJianZhenItem', { at, show: { c1: 'board' } }),
    ];
  }),
) as unknown as Board;

const round = (at: Pair, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at, title, icon });

/** Below a disc, as below the buttons of functions. */
const caption = { ...look.onPicture, fontSize: 20, size: [112, 28], align: 'center' } as const;
const effect = (at: Pair) => use<SpineEffComp>('Common/SpineEffComp', { at, untouchable: true });

/** A dungeon with 25 swords in stones. Behind them is the gate to the next layer. */
export const ZhuXianJianZhenView = layout({
  size: [720, 1280],
  controllers: { c1: ['board', 'end'] },
  children: {
    ...middle({
      bg: loader({ at: [-20, -300], size: [760, 1726], endless: true }),
      enterEff: effect([360, 300]),
      ...board,
      bossGro: group({ hidden: true }),
      bossLight: image('halo', { at: [100, 420], size: [520, 520], alpha: 0.7, group: 'bossGro' }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
        at: [360, 800],
        scale: 1.1,
        untouchable: true,
        group: 'bossGro',
      }),
      challengeBtn: use<MainBtn>('Common/MainBtn', { at: [180, 872], title: '挑战', group: 'bossGro' }),
      passImg: image('battle/w-broken', { at: [178, 620], hidden: true }),
      enterBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [250, 340],
        size: [220, 72],
        title: '进入下一层',
        hidden: true,
      }),
      enterGro: group({ hidden: true }),
      banner: image('title', { at: [124, 608], size: [472, 88], group: 'enterGro' }),
      enterLb: text({ ...look.title, text: '新的剑阵', at: [124, 614], size: [472, 76], group: 'enterGro' }),
    }),
    plaque: image('title', { at: [124, 116], size: [472, 76] }),
    cengLb: text({ ...look.title, at: [124, 116], size: [472, 76] }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204, size: [264, 44] }),
    helpBtn: round([12, 116], '规则', 'function-guide'),
    layerDisc: image('disc', { at: [12, 240], size: [88, 88] }),
    yidaLb: text({ ...look.itemName, fontSize: 34, at: [12, 264], size: [88, 38], align: 'center' }),
    yidaCaption: text({ ...caption, text: '已达层数', at: [0, 316] }),
    manBtn: use<ThingBtn>('Common/ThingBtn', {
      at: [12, 356],
      title: '神秘商人',
      icon: 'people/merchant-head',
    }),
    zlBtn: round([620, 240], '诛仙战令', 'function-records'),
    yijianBtn: round([620, 356], '一键破阵', 'sword-sweep'),
    ...foot({
      skipPlate: image('plate', { at: [12, 1076], size: [196, 48] }),
      skipBtn: use<UIButton>('Common/CheckBox', { at: [16, 1078], scale: 0.8 }),
      skipLb: text({ ...look.cream, fontSize: 22, bold: true, text: '跳过战斗', at: [76, 1083] }),
    }),
    ...functionDock({
      [tabIndex.ysbb]: ['异兽背包', 'dock-pets'],
      [tabIndex.xgyl]: ['效果预览', 'dock-buffs'],
      [tabIndex.zxfs]: ['诛仙坊市', 'dock-shop'],
      [tabIndex.cjjl]: ['成就奖励', 'dock-goals'],
    }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 112 }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** All that a cell shows stands on the middle of its stone, and grows with the nearness of its row. */
const onStone = {
  at: [0, 0],
  anchor: true,
  when: { c1: Object.fromEntries(ROWS.map(([, scale], row) => [row, { scale }])) },
} as const;
/**
 * Pivots are shares of the picture's size, and scaling leaves the pivot where it is. At 28/64 the
 * stone hangs from a point a little above its middle, so it stays in place in each row's scale.
 */
const stone = { ...onStone, pivot: [0.5, 28 / 64] } as const;
/**
 * The pivot lies near the lower edge, so a picture or touch area rises from the stone and grows
 * upwards with the row's scale instead of sinking below it.
 */
const standing = { ...onStone, pivot: [0.5, 0.94] } as const;
/**
 * Matches both kinds of find, so findBtn appears for a model as well as for a picture and stays
 * away while typeCtrl is on nothing. gBtn depends on cover instead, and takes the taps on a closed
 * stone.
 */
const found = { typeCtrl: ['model', 'picture'] } as const;

/** A stone with a sword, and what comes to light below it. */
export const ZhuXianJianZhenItem = layout({
  size: [0, 0],
  opaque: false,
  controllers: {
    c1: ROWS.map((_, row) => `row${row + 1}`),
    typeCtrl: ['nothing', 'model', 'picture'],
    cover: ['none', 'closed', 'open'],
  },
  children: {
    stone: image('places/west-stop', { ...stone, show: { cover: 'closed' } }),
    openStone: image('places/west-stop-on', { ...stone, show: { cover: 'open' } }),
    bg: image('pieces/sword', {
      ...onStone,
      size: [52, 122],
      pivot: [0.5, 112 / 122],
      show: { cover: 'closed' },
    }),
    coverEff: use<SpineEffComp>('Common/SpineEffComp', { ...onStone, untouchable: true }),
    shadow: image('battle/shadow', {
      ...onStone,
      size: [88, 26],
      pivot: [0.5, 0.5],
      alpha: 0.7,
      show: { typeCtrl: 'model' },
    }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      ...onStone,
      untouchable: true,
      show: { typeCtrl: 'model' },
    }),
    typeIcon: loader({ ...standing, size: [92, 116], show: { typeCtrl: 'picture' } }),
    spineEff: use<SpineEffComp>('Common/SpineEffComp', { ...onStone, untouchable: true }),
    gBtn: use<kongBtn>('Common/kongBtn', { ...standing, size: [104, 130], show: { cover: 'closed' } }),
    findBtn: use<kongBtn>('Common/kongBtn', { ...standing, size: [104, 116], show: found }),
  },
});
