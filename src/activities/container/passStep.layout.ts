import { list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';

const CELL = 112;
const SMALL = 76;
const scale = SMALL / CELL;
/** Cells turn about their middle. */
const INSET = (CELL - SMALL) / 2;

/** What a step of an event's pass asks for; faint while it lies ahead. */
export const stepGoal = (width: number) =>
  text({
    ...look.itemName,
    fontSize: 26,
    at: [16, 28],
    size: [width, 38],
    align: 'center',
    when: { c1: { ahead: { alpha: 0.6 } } },
  });

/** The one reward of a track. */
export const stepCell = (x: number) =>
  use<GridComStatue>('Common/GridComStatue', { at: [x - INSET, 9 - INSET], scale });

/** The rewards of the richest track. */
export const stepCells = (x: number) =>
  list<GridComStatue>('Common/GridComStatue', {
    at: [x, 9],
    size: [372, 112],
    scale,
    rows: 'across',
    gap: 12,
    selection: 'none',
    opaque: false,
  });
