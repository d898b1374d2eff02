/*
 * Lays out the dialogs in which a player chooses or learns something during a run: picking a buff,
 * seeing who was helped, and raising a star. The buff dialog borrows nearly all its parts from the
 * westward road. The other two each serve two cases through a c1 controller, whose page decides
 * which texts or parts are seen. The star dialog fills its list with the row laid out at the end,
 * which switches between pet and spirit in the same way.
 */
import { drawing, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YiShouProBar } from '@/pets/YiShou/YiShouProBar';
import type { YuanShenCom } from '@/spirits/YuanShen/slots/YuanShenCom';
import { look, VEIL } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import { line } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import { XiXingZhiLuGainSelecView } from '../XiXingZhiLu/picks.layout';
import type { ZhuXianJianStarItem as Star } from './ZhuXianJianStarItem';

/**
 * These parts are shared, not copied by hand, so moving or resizing one in the westward road's
 * layout changes this dialog too. Renaming one there breaks this line. Only list_hero is altered
 * here, through a spread that leaves the original untouched.
 */
const { halo, plaque, titleLb, list_buff, panel, list_hero } = XiXingZhiLuGainSelecView.children;

/** One of the buffs that a fight has brought, as on the westward road. */
export const ZhuXianJianBuffView = layout({
  size: XiXingZhiLuGainSelecView.size,
  children: {
    bgBtn: drawing({ fill: 0, shape: 'rectangle', color: VEIL, alpha: 0.4 }),
    ...middle({
      halo,
      plaque,
      titleLb,
      list_buff,
      panel,
      list_hero: { ...list_hero, virtual: true },
      btnSele: use<ComBtn2>('Common/ComBtn2', { at: [180, 984], size: [360, 88] }),
    }),
  },
  transitions: XiXingZhiLuGainSelecView.transitions,
});

/** The help of a stranger: who is revived, or healed. */
export const ZhuXianJianFuHuoView = layout({
  size: [672, 872],
  controllers: { c1: ['revival', 'healing'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    bg: loader({ at: [24, 96], size: [624, 224] }),
    contentLb: text({
      ...look.body,
      markup: true,
      at: [40, 336],
      size: [592, 102],
      align: 'center',
      show: { c1: 'revival' },
    }),
    content2Lb: text({
      ...look.body,
      markup: true,
      at: [40, 352],
      size: [592, 68],
      align: 'center',
      show: { c1: 'healing' },
    }),
    well: image('well', { at: [24, 448], size: [624, 288] }),
    titlelb: text({ ...look.section, at: [40, 460], size: [592, 32], align: 'center' }),
    list: list<YiShouProBar>('Common/YiShouProBar', {
      at: [28, 496],
      size: [616, 184],
      rows: 'across',
      align: 'middle',
      gap: 8,
      padding: 8,
      virtual: true,
      selection: 'none',
    }),
    content1Lb: text({
      ...look.small,
      at: [40, 696],
      size: [592, 28],
      align: 'center',
      show: { c1: 'revival' },
    }),
    comfrimBtn: use<ComBtn0>('Common/ComBtn0', { at: [216, 760], size: [240, 72] }),
  },
});

/** Whose star is raised for the run. */
export const ZhuXianJianStarView = layout({
  size: [680, 816],
  controllers: { c1: ['pets', 'spirits'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    list: list<Star>('ZhuXianJianZhen/ZhuXianJianStarItem', {
      at: [24, 104],
      size: [632, 680],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 320, title: '还没有激活的元神' }),
  },
});

/**
 * Shared by the names of pets and spirits. A pet's name keeps this height, 20, to leave room for
 * the flag and the text below it. A spirit has no second line, so its name moves down to 45, the
 * middle of the row: (128 - 38) / 2.
 */
const name = { ...look.itemName, fontSize: 28, at: [136, 20], size: [300, 38] } as const;

/**
 * One row of the star dialog, as wide as its list. Five rows with their gaps take 5 * 128 + 4 * 8
 * = 672 of the 680 in height. nameGro hides the name, flag and text of a pet together on the
 * spirit page, while upBtn has no condition and serves both pages.
 */
export const ZhuXianJianStarItem = layout({
  size: [632, 128],
  controllers: { c1: ['pet', 'spirit'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<YiShouCom>('Common/YiShouCom', { at: [12, 8], untouchable: true, show: { c1: 'pet' } }),
    yuanGrid: use<YuanShenCom>('Common/YuanShenCom', {
      at: [12, 8],
      untouchable: true,
      show: { c1: 'spirit' },
    }),
    nameGro: group({ show: { c1: 'pet' } }),
    nameLb: text({ ...name, group: 'nameGro' }),
    zhanIcon: use<UILabel>('Common/Flag', { at: [136, 68], size: [72, 36], title: '上阵', group: 'nameGro' }),
    dieLb: text({ ...look.section, at: [220, 70], group: 'nameGro' }),
    yuanNameLb: text({ ...name, at: [136, 45], show: { c1: 'spirit' } }),
    upBtn: use<UIButton>('Common/PickBtn', line.action),
  },
});
