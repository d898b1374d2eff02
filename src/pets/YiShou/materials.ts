import { all_realm } from '@/core/enums/ComConst';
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
      return free.length + standInsFor(pet, kind, star) >= count;
    })
  );
}

function petsFor(pet: YiShouVo, kind: PetCost, star: number): YiShouVo[] {
  const store = YiShouCtrl.gInst();
  return kind === PetCost.SameKind
    ? store.getDataByBaseIdAndStar(pet, star)
    : store.getDataByCampAndStar(pet, campOf(pet, kind), star);
}

function standInsFor(pet: YiShouVo, kind: PetCost, star: number): number {
  if (kind === PetCost.SameKind) return 0;
  const stacks = BagCtrl.gInst().getSHDataByType(campOf(pet, kind), star);
  return stacks.reduce((sum, { count }) => sum + count, 0);
}

function campOf(pet: YiShouVo, kind: PetCost): number {
  return kind === PetCost.Any ? all_realm : pet.realm;
}
