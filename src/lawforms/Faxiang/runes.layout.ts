/*
 * Lays out two dialogs for runes: one picks a rune for a slot, the other turns lesser runes into
 * better ones. The second has tabs above a grid of cells, and below it the chosen kind, its result
 * and the number to make. Its c1 swaps this lower part for a notice on `top` and hides it on
 * `empty`.
 */
import { group, image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { NumComp1 } from '@/ui/widgets/costs/NumComp1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { line, slotChoices } from '@/ui/widgets/parts';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { FaxiangXqSelectItem as Rune } from './FaxiangXqSelectItem';
import type { RuneCell as Cell } from './RuneCell';

/** The runes that fit a slot. */
export const FaxiangXqSelectView = layout({
  size: [672, 816],
  children: slotChoices<Rune>('Faxiang/FaxiangXqSelectItem', '选择道纹', '没有可镶嵌的道纹'),
});

/**
 * The shared `line` styles are spread first, so the places and sizes given after them win. Name
 * and text both end at 444, which leaves the right side to the button.
 */
export const FaxiangXqSelectItem = layout({
  size: [624, 128],
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [12, 8] }),
    nameLb: text({ ...line.title, at: [144, 24], size: [300, 36] }),
    contentLb: text({ ...look.body, at: [144, 66], size: [300, 34] }),
    chuanBtn: use<UIButton>('Common/PickBtn', { ...line.action, title: '镶嵌' }),
  },
});

/**
 * Only the group carries this condition; the parts naming `makingGro` follow it. The two buttons
 * at the bottom are outside the group and stay on each page.
 */
const making = { show: { c1: 'making' } } as const;

/** Lesser runes become better ones. */
export const FaxiangHechengView = layout({
  size: [672, 900],
  controllers: { c1: ['making', 'top', 'empty'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '道纹合成' }),
    channel: image('track', { at: [32, 96], size: [608, 76] }),
    tabList: list<SysTab>('Common/SysTab', { at: [40, 96], size: [592, 76], rows: 'across' }),
    well: image('well', { at: [32, 184], size: [608, 264] }),
    list: list<Cell>('Faxiang/RuneCell', {
      at: [40, 196],
      size: [592, 240],
      rows: 'grid',
      perLine: 5,
      gap: [6, 12],
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 196, title: '没有这种道纹' }),
    makingGro: group({ ...making }),
    leftGrid: use<GridCom>('Common/GridCom', { at: [136, 480], group: 'makingGro' }),
    go: image('go', { at: [312, 512], size: [48, 60], group: 'makingGro' }),
    rightGrid: use<GridCom>('Common/GridCom', { at: [424, 480], group: 'makingGro' }),
    ownLb: text({ ...look.section, at: [112, 604], size: [160, 32], align: 'center', group: 'makingGro' }),
    NumComp2: use<NumComp1>('Common/NumComp1', { at: [152, 656], group: 'makingGro' }),
    topLb: text({
      ...look.section,
      text: '已是最高品质的道纹',
      at: [40, 560],
      size: [592, 32],
      align: 'center',
      show: { c1: 'top' },
    }),
    yijianBtn: use<ComBtn1>('Common/ComBtn1', { left: 48, bottom: 48, size: [276, 80], title: '一键合成' }),
    confirmBtn: use<ComBtn0>('Common/ComBtn0', { right: 48, bottom: 48, size: [276, 80], title: '合成' }),
  },
});

/**
 * Five cells with gaps of 6 take 584 of the list's 592, and two lines with a gap of 12 take 236 of
 * its 240. The grid inside is untouchable, so the tap goes to the cell.
 */
export const RuneCell = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [0, 0], untouchable: true }),
    chosen: image('cell-on', { fill: -4, hidden: true }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});
