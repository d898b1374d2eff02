import { RoleCtrl } from '@/core/role/RoleCtrl';
import { XianYuanVo } from './XianYuanVo';

/** How somebody stands beside his partner. */
export interface Person {
  readonly name: string;
  /** What he wears, by the table of looks. */
  readonly model: number;
}

/** The player, with a bond or without one. */
export function ownPerson(): Person {
  const { name = '', modelId: model = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  return XianYuanVo.gInst().getLeftInfo()?.person ?? { name, model };
}
