import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';

/** The model of the player as his rank in evolution shows him. */
export function rankFigure(): number {
  return Config.jhrw_113[RoleCtrl.gInst().getRoleInfo()?.militaryRank ?? 1]?.gjmx ?? 0;
}
