import type { CloseUp } from '@art/drawings';
import { partsOf } from './partsOf';
import type { Beast } from './rigOf';

const SIDE = 92;
const HEAD = /\/head$/;

/** What cells show of a beast: its head, or the whole beast if its head can't be told from the rest. */
export function headOf(beast: Beast): CloseUp {
  const parts = partsOf(beast);
  const hasHead = parts.some(({ drawing }) => HEAD.test(drawing.sprite));
  return {
    side: SIDE,
    pieces: parts.map((part) => ({ ...part, isWanted: !hasHead || HEAD.test(part.drawing.sprite) })),
  };
}
