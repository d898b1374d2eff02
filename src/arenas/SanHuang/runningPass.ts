import { ServerTime } from '@/core/time/ServerTime';
import { Config, type Row } from '@/tables/Config';
import { passOn } from '@/tables/passOn';
import { PASS_KIND } from './constants';

/** The pass of these days, if there is one. */
export function runningPass(): Row<'zl_010'> | undefined {
  return passOn(ServerTime.gInst().openDays, PASS_KIND, Object.values(Config.zl_010));
}
