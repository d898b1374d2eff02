/*
 * Describes the two windows of the showcase and the pieces they are built from: stands for
 * players, cards for pets, rows of the board and the button that leads there. Children name their
 * component by a path, while the classes are imported as types only, so this code doesn't load
 * them. The pages listed under controllers are switched by name from the components' code, and
 * show ties a child to one of them; renaming a page or a child has to be done on both sides.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComDaShenZhenRongItem1 as PetRow } from './ComDaShenZhenRongItem1';
import type { ComDaShenZhenRongItem2 as First } from './ComDaShenZhenRongItem2';
import type { ComDaShenZhenRongItem3 as TopPet } from './ComDaShenZhenRongItem3';
import type { ComDaShenZhenRongItem4 as BoardBtn } from './ComDaShenZhenRongItem4';
import type { ComDaShenZhenRongItem5 as Next } from './ComDaShenZhenRongItem5';
import type { TeamPet as Pet } from './TeamPet';

/**
 * A card is 200 wide and the three stand 208 apart, which leaves gaps of 8. They reach from 44 to
 * 660 in a window of 704, so both margins are 44.
 */
const pet = (at: readonly [number, number]) => use<TopPet>('DaShenZhenRong/ComDaShenZhenRongItem3', { at });

/** The first stands in the middle. */
export const DaShenZhenRongMainView = layout({
  size: [704, 1120],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '大神阵容' }),
    com_spine1: use<Next>('DaShenZhenRong/ComDaShenZhenRongItem5', { at: [28, 136] }),
    com_spine2: use<Next>('DaShenZhenRong/ComDaShenZhenRongItem5', { at: [460, 136] }),
    com_spine0: use<First>('DaShenZhenRong/ComDaShenZhenRongItem2', { at: [244, 104] }),
    petsLb: text({ ...look.sign, fontSize: 34, text: '人气异兽', centerX: 0, top: 636 }),
    com_yishou_0: pet([44, 700]),
    com_yishou_1: pet([252, 700]),
    com_yishou_2: pet([460, 700]),
    com_checkBox: use<UIButton>('Common/CheckBox', {
      left: 56,
      bottom: 64,
      size: [240, 56],
      title: '今日不再弹出',
    }),
    btn_rank: use<BoardBtn>('DaShenZhenRong/ComDaShenZhenRongItem4', { right: 56, bottom: 56 }),
  },
});

/**
 * The list is 656 - 28 - 28 = 600 wide, just the width of a row. Its height of 1016 - 104 - 40 =
 * 872 holds about six rows of 128 with their gaps of 8. As it is virtual, a row may come to show
 * another pet, so its setData has to set everything that differs between pets.
 */
export const DaShenZhenRongRankView = layout({
  size: [656, 1016],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '异兽人气' }),
    list_rank: list<PetRow>('DaShenZhenRong/ComDaShenZhenRongItem1', {
      left: 28,
      right: 28,
      top: 104,
      bottom: 40,
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The icon and the number of a place share one spot, both centred on 52, 64, and rankCtr shows
 * just one of them. The button goes away on the page 'voted'. The dot belongs to no controller: it
 * starts hidden, and setData switches it.
 */
export const ComDaShenZhenRongItem1 = layout({
  size: [600, 128],
  controllers: { rankCtr: ['podium', 'later'], c1: ['open', 'voted'] },
  children: {
    card: image('row', { fill: 0 }),
    indxeImg: loader({ at: [16, 28], size: [72, 72], show: { rankCtr: 'podium' } }),
    indexLb: text({
      ...look.itemName,
      at: [12, 45],
      size: [80, 38],
      align: 'center',
      show: { rankCtr: 'later' },
    }),
    com_hero: use<YiShouCom>('Common/YiShouCom', { at: [100, 8] }),
    txt_name: text({ ...look.itemName, at: [232, 26] }),
    heatImg: image('pet-heat', { at: [230, 70] }),
    txt_num: text({ ...look.body, at: [272, 70] }),
    btn_dianzan: use<ComBtn0>('Common/ComBtn0', {
      right: 24,
      centerY: 0,
      size: [136, 72],
      title: '投票',
      show: { c1: 'open' },
    }),
    img_red: image('dot', { right: 16, top: 20, hidden: true }),
  },
});

/** A player on his stand, above his team. */
const player = (height: number) =>
  ({
    size: [216, height],
    controllers: { c1: ['taken', 'empty'] },
    children: {
      halo: image('halo', { at: [8, height - 480], size: [200, 200] }),
      stand: image('stand', { at: [18, height - 286], size: [180, 76] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
        at: [108, height - 246],
        untouchable: true,
        show: { c1: 'taken' },
      }),
      plate: image('plate', { at: [12, height - 204], size: [192, 44] }),
      txt_name: text({ ...look.cream, bold: true, at: [12, height - 199], size: [192, 34], align: 'center' }),
      list_yishou: list<Pet>('DaShenZhenRong/TeamPet', {
        at: [6, height - 148],
        size: [204, 140],
        rows: 'grid',
        perLine: 3,
        gap: 4,
        selection: 'none',
        opaque: false,
        show: { c1: 'taken' },
      }),
    },
  }) as const;

/**
 * The parts are placed from the bottom edge, so extra height only adds room at the top: the stand
 * lies at 528 - 286 = 242 here and at 496 - 286 = 210 in the lower variant.
 */
export const ComDaShenZhenRongItem2 = layout(player(528));
/**
 * In the main window this one starts at 136 and the first at 104. As 136 + 496 and 104 + 528 are
 * both 632, all three players stand on one line; change a height only together with its top.
 */
export const ComDaShenZhenRongItem5 = layout(player(496));

/** A pet of a team. */
export const TeamPet = layout({
  size: [64, 64],
  children: { pet: use<YiShouCom>('Common/YiShouCom', { at: [-24, -24], scale: 0.57 }) },
});

/**
 * The kind has to agree with the UIButton that the class extends. The pet inside is untouchable,
 * so that a tap on it reaches the button.
 */
export const ComDaShenZhenRongItem3 = layout({
  kind: 'button',
  size: [200, 200],
  pivot: [0.5, 0.5],
  children: {
    card: image('row', { fill: 0 }),
    com_hero: use<YiShouCom>('Common/YiShouCom', { at: [44, 24], untouchable: true }),
    indxeImg: loader({ at: [-16, -16], size: [64, 64] }),
    txt_name: text({ ...look.section, left: 0, right: 0, top: 148, align: 'center' }),
  },
});

/** Leads to all pets. */
export const ComDaShenZhenRongItem4 = layout({
  kind: 'button',
  size: [248, 72],
  pivot: [0.5, 0.5],
  children: {
    face: image('main', { fill: 0 }),
    txt_rank: text({ ...look.button, text: '人气榜', left: 14, right: 14, top: 0, bottom: 6 }),
    img_red: image('dot', { right: -8, top: -8, hidden: true }),
  },
});
