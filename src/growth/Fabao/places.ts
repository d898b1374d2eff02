import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { FabaoCtrl } from './FabaoCtrl';
import { PlaceCondition } from './PlaceCondition';

/** What a place for artefacts still waits for; nothing once it is open. */
export function lockOf(post: number): string {
  const [[kind, value] = [PlaceCondition.Level, 0]] = Config.fbczjs_250[post]?.jstj ?? [];
  if (kind === PlaceCondition.Level) {
    return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) < value ? `${value}级解锁` : '';
  }
  return FabaoCtrl.gInst().jueXingNum < value ? `觉醒${value}个法宝解锁` : '';
}

/** How many artefacts the player can take along. */
export function countOpenPlaces(): number {
  return Object.values(Config.fbczjs_250).filter(({ id }) => !lockOf(id)).length;
}
