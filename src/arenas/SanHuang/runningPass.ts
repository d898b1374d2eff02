import { ServerTime } from '@/core/time/ServerTime';
import { Config, type Row } from '@/tables/Config';
import { PASS_KIND } from './constants';

/** The pass of these days, if there is one. */
export function runningPass(): Row<'zl_010'> | undefined {
  const { openDays } = ServerTime.gInst();
  return Object.values(Config.zl_010).find(
    ({ lx, qsts, jsts }) => lx === PASS_KIND && qsts <= openDays && openDays <= jsts,
  );
}
