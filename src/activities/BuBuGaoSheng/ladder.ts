import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';

/** The steps of a period, from the first on. */
export function stepsOf(qs: number): Row<'bbgs_613'>[] {
  return DBRecord.fetchKvs('bbgs_613', { qs });
}

/** What waits at the end of the bar. */
export function greatRewardOf(qs: number): Row<'bbgsjl_613'> | undefined {
  return DBRecord.fetchKvs('bbgsjl_613', { qs })[0];
}
