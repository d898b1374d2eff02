/*
 * Lays out the two pages of the event and the cell of a single day, as data from which the
 * component classes take their typed children. The page of the days shows six cells in a grid and
 * sets the seventh day out by hand beside it, with one claim button for whichever day is chosen.
 * The names of children and of controller pages are what those classes address, so a rename has to
 * be made on both sides.
 */
import { foot, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRow, goalRows, goalsNote, goalsPlace } from '@/shop/LeijiChongZhi/goals.layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';
import type { TransferLoginItem as Day } from './TransferLoginItem';
import type { TransferRechargeItem as Goal } from './TransferRechargeItem';

const centred = { align: 'center' } as const;

/** Six days, and a large seventh one beside them. */
export const TransferLoginView = layout({
  size: [720, 1280],
  controllers: { c1: ['open', 'claimed'] },
  children: {
    ...goalsPlace,
    ...foot({
      list: list<Day>('Transfer/TransferLoginItem', {
        at: [32, 544],
        size: [464, 368],
        rows: 'grid',
        perLine: 3,
        gap: [8, 8],
        virtual: true,
        selection: 'none',
      }),
      paper7: image('row', { at: [504, 544], size: [184, 368] }),
      day7Lb: text({ ...look.section, ...centred, text: '第7天', at: [504, 560], size: [184, 32] }),
      grid7: use<GridComStatue>('Common/GridComStatue', { at: [540, 650], scale: 1.3, untouchable: true }),
      name7Lb: text({ ...look.label, ...centred, at: [512, 806], size: [168, 28] }),
      selectImg: image('cell-on', { at: [498, 538], size: [196, 380], hidden: true }),
      kongBtn: use<kongBtn>('Common/kongBtn', { at: [504, 544], size: [184, 368] }),
      well: image('well', { at: [32, 924], size: [656, 112] }),
      rewardList: { ...goods([139, 938], 5, 84), align: 'middle' },
      getBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [220, 1048],
        size: [280, 76],
        title: '领取',
        show: { c1: 'open' },
      }),
      overLb: text({
        ...look.section,
        ...centred,
        text: '已领取',
        at: [220, 1070],
        size: [280, 32],
        show: { c1: 'claimed' },
      }),
    }),
  },
});

/**
 * Three cells of 149 with two gaps of 8 take 463 of the list's width of 464, and two rows of 180
 * with one gap take its height of 368. Another size for the cell or the list must keep to this, or
 * six days no longer fit without scrolling.
 */
export const TransferLoginItem = layout({
  kind: 'button',
  size: [149, 180],
  controllers: { c1: ['selected', 'other'] },
  children: {
    paper: image('row', { fill: 0 }),
    dayLb: text({ ...look.label, ...centred, at: [0, 8], size: [149, 28] }),
    grid: use<GridComStatue>('Common/GridComStatue', { at: [18, 28], scale: 84 / 112, untouchable: true }),
    nameLb: text({ ...look.label, ...centred, fontSize: 18, at: [4, 144], size: [141, 28] }),
    selectImg: image('cell-on', { fill: -4, show: { c1: 'selected' } }),
  },
});

/**
 * The claim buttons sit in the rows, so this page has no controller of its own.
 */
export const TransferRechargeView = layout({
  size: [720, 1280],
  children: {
    ...goalsPlace,
    ...foot({
      timelb: use<UILabel>('Common/TextPlate', goalsNote),
      list: list<Goal>('Transfer/TransferRechargeItem', goalRows),
    }),
  },
});

/**
 * The row is the shared one under a local name, so a change to goalRow reaches this page too.
 */
export { goalRow as TransferRechargeItem };
