import { ServerTime } from '@/core/time/ServerTime';
import { Config, type Row } from '@/tables/Config';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';

/** The pass of these days, if there is one. */
export function runningPass(): Row<'zl_010'> | undefined {
  return passOn(ServerTime.gInst().openDays, PassKind.SanHuang, Object.values(Config.zl_010));
}
