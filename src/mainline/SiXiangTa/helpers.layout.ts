/*
 * Lays out the window in which a player finds others to fight for him and sees the team he lends.
 * Its controller c1 switches between a virtual list of candidates and the panel of the player's
 * own team; the tip for an empty list shares the list's page, so the page alone doesn't hide it.
 * Each row is a ComSiXiangTaItem5 with a separate c1 for the state of its candidate. The panel
 * stacks ComSiXiangTaItem12 for pets on ComSiXiangTaItem6 for artefacts. Components are joined by
 * path strings, so renaming one means changing its path here too.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import { tabs } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { ComSiXiangTaItem5 as Helper } from './ComSiXiangTaItem5';
import type { ComSiXiangTaItem6 as Artefacts } from './ComSiXiangTaItem6';
import type { ComSiXiangTaItem7 as OwnTeam } from './ComSiXiangTaItem7';
import type { ComSiXiangTaItem12 as Pets } from './ComSiXiangTaItem12';

/** Others who can fight for the player, and the team that he lends himself. */
export const SiXiangTaZhuQuanView = layout({
  size: [720, 1080],
  controllers: { c1: ['others', 'own'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '助拳' }),
    ...tabs(92, 'c1', { btn_yaoqingzhuquan: '邀请助拳', btn_wolaizhuquan: '我来助拳' }),
    list_dazhenList: list<Helper>('SiXiangTa/ComSiXiangTaItem5', {
      at: [32, 188],
      size: [656, 848],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
      show: { c1: 'others' },
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', {
      at: [160, 480],
      title: '暂无可邀请的玩家',
      show: { c1: 'others' },
    }),
    com_myZhenrong: use<OwnTeam>('SiXiangTa/ComSiXiangTaItem7', { at: [32, 188], show: { c1: 'own' } }),
  },
});

/**
 * Shared by the strips of pets and artefacts. The gap counts before scaling: six cells of 112 and
 * five gaps of 6 make the 702 that both strips have as width.
 */
const cells = { rows: 'across', gap: 6, selection: 'none', opaque: false } as const;
/**
 * The strip keeps its full size and is scaled as a whole, so that a cell ends up `side` high. A
 * side of 72 draws it about 451 wide, a side of 96 about 602.
 */
const pets = (at: readonly [number, number], side: number) =>
  list<YiShouCom>('Common/YiShouCom', { at, size: [702, 112], scale: side / 112, ...cells });

/**
 * In a row 656 wide this starts at x 488, to the right of the scaled pets.
 */
const action = { right: 16, top: 62, size: [152, 68] } as const;

/**
 * As wide as the list that holds it. With the list's gap of 8, five rows take 792 of its 848, so
 * part of a sixth shows that there is more.
 */
export const ComSiXiangTaItem5 = layout({
  size: [656, 152],
  controllers: { c1: ['free', 'busy', 'invited'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [20, 14], size: [260, 32] }),
    mark: image('power', { at: [288, 16], size: [28, 28] }),
    powerLb: text({ ...look.section, at: [322, 14], size: [150, 32] }),
    leftLb: text({ ...look.small, text: '可邀请次数', at: [486, 16] }),
    txt_num: text({ ...look.section, at: [596, 14], size: [44, 32] }),
    list_hero: pets([20, 60], 72),
    btn_yaoqin: use<ComCostBtn1>('Common/ComCostBtn1', { ...action, show: { c1: 'free' } }),
    busy: use<UILabel>('Common/Flag', { right: 36, top: 80, title: '已邀满', show: { c1: 'busy' } }),
    invited: use<UILabel>('Common/Flag', { right: 36, top: 80, title: '助拳中', show: { c1: 'invited' } }),
  },
});

/** The team of the player, as others get it. */
export const ComSiXiangTaItem7 = layout({
  size: [656, 848],
  children: {
    txt_myRank: text({ ...look.section, at: [0, 8], size: [656, 32], align: 'center' }),
    com_hero: use<Pets>('SiXiangTa/ComSiXiangTaItem12', { at: [0, 56] }),
    com_fabao: use<Artefacts>('SiXiangTa/ComSiXiangTaItem6', { at: [0, 280] }),
    well: image('well', { at: [0, 504], size: [656, 208] }),
    txt_desc: text({ ...look.body, at: [24, 524], size: [608, 168], verticalAlign: 'middle' }),
    btn_genghuan: use<ComBtn1>('Common/ComBtn1', { at: [24, 744], size: [292, 84], title: '更换阵容' }),
    btn_shangchuan: use<ComBtn0>('Common/ComBtn0', { at: [340, 744], size: [292, 84], title: '上传阵容' }),
  },
});

/**
 * ComSiXiangTaItem7 counts on this height: panels at 56 and 280 leave 16 between them, and the
 * second ends at 488, 16 above the well.
 */
const frame = { size: [656, 208] } as const;
const title = { ...look.section, at: [24, 16] } as const;

export const ComSiXiangTaItem12 = layout({
  ...frame,
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...title, text: '助拳阵容' }),
    mark: image('power', { at: [440, 18], size: [28, 28] }),
    powerLb: text({ ...look.section, at: [474, 16], size: [160, 32] }),
    list_hero: pets([24, 72], 96),
  },
});

export const ComSiXiangTaItem6 = layout({
  ...frame,
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...title, text: '助拳法宝' }),
    list_fabao: list<GridFabao>('Common/GridFabao', {
      at: [24, 72],
      size: [702, 112],
      scale: 96 / 112,
      ...cells,
    }),
  },
});
