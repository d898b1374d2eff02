import { type CloseUp, sprite } from '@art/drawings';
import { beastBones } from './beastBones';
import type { Beast } from './rigOf';

const SIDE = 92;
const HEAD = /\/head$/;

/** What cells show of a beast: its head, or the whole beast if its head can't be told from the rest. */
export function headOf(beast: Beast): CloseUp {
  const parts = beastBones(beast, 'portrait').flatMap(({ at, picture }) =>
    picture?.sprite.startsWith('beasts/') ? [{ at, ...picture }] : [],
  );
  const hasHead = parts.some((part) => HEAD.test(part.sprite));
  const pieces = parts.map(({ sprite: name, at, pivot = [0, 0] }) => ({
    drawing: sprite(name),
    at: [at[0] - pivot[0], at[1] - pivot[1]] as const,
    isWanted: !hasHead || HEAD.test(name),
  }));
  return { side: SIDE, pieces };
}
