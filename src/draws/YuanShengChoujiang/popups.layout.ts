/*
 * Lays out the dialogs in which wishes are looked over and changed. The first shows three wishes
 * side by side, and the second offers candidates in a grid to choose from. Both name their items
 * by package path, and the last part of that path is the name under which the item's layout is
 * exported here, so the two must be renamed together. The dialog of the packs is the shared one,
 * passed on under this draw's own view name.
 */
import { image, layout, list, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { ComYuanShengChoujiangItem5 as Wish } from './ComYuanShengChoujiangItem5';
import type { ComYuanShengChoujiangItem6 as Candidate } from './ComYuanShengChoujiangItem6';

export { packDialog as YuanShengLiBaoView } from '../wishes/packDialog.layout';

/**
 * Margins of 32 leave 608 in the dialog that is 672 wide and 576 in the one that is 640 wide; the
 * sizes given by the labels that spread this agree with that.
 */
const note = { ...look.body, left: 32, right: 32, align: 'center' } as const;
/**
 * Called once for each place, so that the three wishes do not share one description.
 */
const wish = () => use<Wish>('YuanShengChoujiang/ComYuanShengChoujiangItem5');

/**
 * Three wishes of 192 and two gaps of 16 make 608, which fills the width between margins of 32.
 * The label of the period is aligned right and ends at 32 + 320 = 352, where the remaining time
 * begins, so the two read as one line.
 */
export const YuanShengChoujiangChangeView = layout({
  size: [672, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '更换心愿' }),
    ...row({ at: [32, 104], gap: 16 }, { com_hero1: wish(), com_hero2: wish(), com_hero3: wish() }),
    txt_chooseNum: text({ ...note, top: 436, size: [608, 34] }),
    periodLb: text({ ...look.body, text: '本期剩余：', at: [32, 472], size: [320, 34], align: 'right' }),
    txt_reminTime: text({ ...look.body, at: [352, 472] }),
    btn_queding: use<ComBtn0>('Common/ComBtn0', { centerX: 0, top: 528, size: [240, 80], title: '确 定' }),
  },
});

/** A wish to choose; only the player's own can be changed. */
export const ComYuanShengChoujiangItem5 = layout({
  kind: 'button',
  size: [192, 316],
  controllers: { c1: ['own', 'given'] },
  children: {
    paper: image('row', { fill: 0 }),
    com_grid: use<GridCom>('Common/GridCom', { at: [40, 20], untouchable: true }),
    txt_name: text({ ...look.label, at: [8, 140], size: [176, 28], align: 'center' }),
    btn_check: use<UIButton>('Common/CheckBox', { at: [72, 252], size: [48, 56], untouchable: true }),
    img_touch: use<kongBtn>('Common/kongBtn', { at: [40, 20], size: [112, 112] }),
    btn_change: use<ComBtn1>('Common/ComBtn1', {
      at: [36, 182],
      size: [120, 56],
      title: '更换',
      show: { c1: 'own' },
    }),
  },
});

/**
 * Four cells of 140 fill the list's width of 560 exactly; a wider cell or a gap would no longer
 * fit four on a line.
 */
export const YuanShengChoujiangChooseView = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择元神' }),
    well: image('well', { at: [32, 104], size: [576, 360] }),
    list_choose: list<Candidate>('YuanShengChoujiang/ComYuanShengChoujiangItem6', {
      at: [40, 112],
      size: [560, 344],
      rows: 'grid',
      perLine: 4,
      virtual: true,
      selection: 'none',
    }),
    txt_desc: text({ ...note, markup: true, top: 480, size: [576, 34] }),
    btn_quxiao: use<ComBtn1>('Common/ComBtn1', { at: [72, 532], size: [224, 76], title: '取 消' }),
    btn_queding: use<ComBtn0>('Common/ComBtn0', { at: [344, 532], size: [224, 76], title: '确 定' }),
  },
});

/**
 * The width is a quarter of the list's 560. The grid's inset of 14 on the left leaves 112 for it
 * if the right side is to match.
 */
export const ComYuanShengChoujiangItem6 = layout({
  size: [140, 168],
  children: {
    com_grid: use<GridComStatue>('Common/GridComStatue', { at: [14, 12] }),
    txt_name: text({ ...look.label, at: [0, 128], size: [140, 28], align: 'center' }),
  },
});
