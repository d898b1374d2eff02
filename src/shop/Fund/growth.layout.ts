/*
 * Lays out the growth fund's window and the column for one level. A column holds the free reward
 * on top, a disc with its label in the middle and the paid reward below; the list sets the columns
 * side by side over a bar that runs behind the discs. On the window `c1` tells whether there are
 * stage tabs, on the column whether its level is reached.
 */
import { foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { FundGrowItem as Level } from './FundGrowItem';

/**
 * The tab strip is 80 high; without it the parts placed by `below` rise by half of that, the list
 * from 644 to 604. Panel and button stay.
 */
const stages = { show: { c1: 'stages' } } as const;
/** A single stage has no tabs, and moves up. */
const below = ([left, top]: Pair) =>
  ({ at: [left, top], when: { c1: { one: { at: [left, top - 40] } } } }) as const;
/**
 * The line break in each word stacks its two characters in a column 32 wide, left of the list.
 */
const kind = (word: string, top: number) =>
  text({ ...look.section, ...below([44, top]), text: word, size: [32, 64], align: 'center' });

/** Free rewards above, paid ones below, and the levels on the way between. */
export const FundGrowView = layout({
  size: [720, 1280],
  controllers: { c1: ['stages', 'one'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 160 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 504], scale: 0.9, untouchable: true }),
    }),
    ...foot({
      lvLb: use<UILabel>('Common/TextPlate', { at: [552, 472], size: [144, 44] }),
      panel: use('Common/Panel', { at: [8, 532], size: [704, 612] }),
      channel: image('track', { ...stages, at: [32, 556], size: [656, 80] }),
      tab: list<SysTab>('Common/SysTab', {
        ...stages,
        at: [40, 556],
        size: [640, 80],
        rows: 'across',
        align: 'middle',
      }),
      freeLb: kind('免\n费', 684),
      paidLb: kind('基\n金', 876),
      way: image('bar', { ...below([148, 788]), size: [480, 32] }),
      list: list<Level>('Fund/FundGrowItem', {
        ...below([88, 644]),
        size: [600, 320],
        padding: [4, 8],
        rows: 'across',
        virtual: true,
        selection: 'none',
      }),
      buyBtn: use<ComBtn2>('Common/ComBtn2', { at: [188, 1020], size: [344, 88] }),
      lockImg: image('beings/lock', { at: [216, 1040], size: [40, 44], untouchable: true }),
    }),
  },
});

/**
 * `passed` runs from this column's centre at 59 to the next one's at 59 + 118 = 177, past its own
 * edge. Its middle, 142 + 10 = 152, is also the disc's, 116 + 36. With the list's padding of 8 it
 * meets the bar's middle: 644 + 8 + 152 = 788 + 16 = 804.
 */
export const FundGrowItem = layout({
  size: [118, 304],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    passed: image('fill', { at: [59, 142], size: [118, 20] }),
    freeGrid: use<GridComStatue>('Common/GridComStatue', { at: [3, 0] }),
    disc: image('disc-dark', {
      at: [23, 116],
      size: [72, 72],
      when: { c1: { ahead: { sprite: 'disc-plain' } } },
    }),
    indexLb: text({
      ...look.itemName,
      fontSize: 26,
      color: CREAM,
      at: [23, 132],
      size: [72, 38],
      align: 'center',
      when: { c1: { ahead: { color: look.itemName.color } } },
    }),
    costGrid: use<GridComStatue>('Common/GridComStatue', { at: [3, 192] }),
  },
});
