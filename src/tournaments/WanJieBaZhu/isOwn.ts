import { RoleCtrl } from '@/core/role/RoleCtrl';
import { WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

/** Whether a row tells of the player, or of his zone. */
export function isOwn(name: string, zoneid: number): boolean {
  return (
    name === RoleCtrl.gInst().getRoleInfo()?.name ||
    (zoneid > 0 && zoneid === WanJieBaZhuCtrl.gInst().myMainZoneId)
  );
}
