import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

/** One of the player's pets, by its id. */
export function ownPet(id: number): YiShouVo {
  const pet = YiShouCtrl.gInst().getVo(id);
  if (!pet) throw new Error(`There is no pet ${id}`);
  return pet;
}
