import { all_realm } from '@/core/enums/ComConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { PetCost, type PetCosts } from './PetCost';
import { YiShouCtrl } from './YiShouCtrl';
import type { YiShouVo } from './YiShouVo';

/** Whether the player has the pets, and the items that stand in for them, of which a pet's growth is made. */
export function canGive(pet: YiShouVo, costs: PetCosts): boolean {
  const taken = new Set<YiShouVo>();
  return (
    costs.length > 0 &&
    costs.every(([kind, star, count]) => {
      const free = petsFor(pet, kind, star).filter((other) => !taken.has(other));
      // A locked pet is never taken, and so counts for every entry.
      for (const other of free.slice(0, count)) if (!other.lock_status) taken.add(other);
      const units = standInsFor(pet, kind, star).reduce((sum, stack) => sum + stack.count, 0);
      return free.length + units >= count;
    })
  );
}

/** Other pets that fit an entry of a cost. */
export function petsFor(pet: YiShouVo, kind: PetCost, star: number): YiShouVo[] {
  const store = YiShouCtrl.gInst();
  return kind === PetCost.SameKind
    ? store.getDataByBaseIdAndStar(pet, star)
    : store.getDataByCampAndStar(pet, campOf(pet, kind), star);
}

/** Stacks of items that stand in for such pets. Nothing stands in for what a stage of chaos takes. */
export function standInsFor(pet: YiShouVo, kind: PetCost, star: number): ItemVo[] {
  if (kind === PetCost.SameKind || pet.isHunDun()) return [];
  return BagCtrl.gInst().getSHDataByType(campOf(pet, kind), star);
}

function campOf(pet: YiShouVo, kind: PetCost): number {
  return kind === PetCost.Any ? all_realm : pet.realm;
}
