import type { RankItemVo } from './RankItemVo';

const WHOLE = 1;

/** Half boards stand in pairs; one without a partner isn't shown. */
export function inRows(boards: readonly RankItemVo[]): RankItemVo[][] {
  const [first, second, ...others] = boards;
  if (!first) return [];
  if (first.cfg.ui === WHOLE) return [[first], ...inRows(boards.slice(1))];
  if (!second || second.cfg.ui === WHOLE) return inRows(boards.slice(1));
  return [[first, second], ...inRows(others)];
}
