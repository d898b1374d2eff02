import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';

/** The kinds of claims: the free one and the paid ones. */
export const CLAIMS = [1, 2, 3] as const;
export type Claim = (typeof CLAIMS)[number];

/** The row for a role's level. */
export function bandOf(rows: readonly Row<'yqs_220'>[], level: number): Row<'yqs_220'> | undefined {
  return rows.find(({ level: [first = 0, last = 0] }) => first <= level && level <= last);
}

export function yieldOf(band: Row<'yqs_220'>, claim: Claim): GoodsList {
  return band[`reward${claim}`];
}
