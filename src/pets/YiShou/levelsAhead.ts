import type { GoodsList } from '@/tables/GoodsList';
import type { Row, Table } from '@/tables/Tables';

const MOST_AT_ONCE = 5;

interface Growing {
  readonly level: number;
  readonly step: Row<'ysjie_209'>;
  readonly star: Row<'ysstar_209'>;
}

/** The levels that a pet gets with one request, and what they cost together. */
interface LevelsAhead {
  readonly count: number;
  readonly cost: GoodsList;
}

/**
 * As many levels as the player can pay, up to the end of the pet's step or star; at least the next one. From a
 * certain level on they come one by one.
 */
export function levelsAhead(
  { level, step, star }: Growing,
  levels: Table<'yssj_209'>,
  firstSlow: number,
  canPay: (cost: GoodsList) => boolean,
): LevelsAhead {
  const end = Math.min(step.level || Infinity, star.level_max);
  const most = level < firstSlow ? Math.min(MOST_AT_ONCE, end - level) : 1;
  let count = 1;
  let cost = costOf(levels[level]);
  while (count < most) {
    const more = added(cost, costOf(levels[level + count]));
    if (!canPay(more)) break;
    cost = more;
    count++;
  }
  return { count, cost };
}

function costOf(row: Row<'yssj_209'> | undefined): GoodsList {
  return typeof row?.loss === 'object' ? row.loss : [];
}

function added(cost: GoodsList, other: GoodsList): GoodsList {
  return cost.map(([type, id, count], place) => [type, id, count + (other[place]?.[2] ?? 0)]);
}
