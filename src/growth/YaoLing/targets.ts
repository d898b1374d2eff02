import { RoleCtrl } from '@/core/role/RoleCtrl';
import { host } from '@/layer/host/currentHost';

/** The talent at which automatic refining stops. */
export interface Target {
  readonly quality: number;
  readonly rarity: number;
}

/** Each spirit has one for each mode, which stays on the device. */
export function storedTarget(spirit: number, mode: number): Target | null {
  const [quality = 0, rarity = 0] = (host().store.getItem(keyOf(spirit, mode)) ?? '').split('_').map(Number);
  return quality && rarity ? { quality, rarity } : null;
}

export function storeTarget(spirit: number, mode: number, { quality, rarity }: Target): void {
  host().store.setItem(keyOf(spirit, mode), `${quality}_${rarity}`);
}

function keyOf(spirit: number, mode: number): string {
  return `${RoleCtrl.gInst().getRoleInfo()?.heroId}_yaoLing_${mode}_${spirit}`;
}
