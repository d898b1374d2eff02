import { Config, type Row } from '@/tables/Config';
import { ConfigHelp } from '@/tables/ConfigHelp';

/** The steps of a period, from the first on. */
export function stepsOf(qs: number): Row<'bbgs_613'>[] {
  return ConfigHelp.fetchKvs(Config.bbgs_613, { qs });
}

/** What waits at the end of the bar. */
export function greatRewardOf(qs: number): Row<'bbgsjl_613'> | undefined {
  return ConfigHelp.fetchKvs(Config.bbgsjl_613, { qs })[0];
}
