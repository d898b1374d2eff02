import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';

/** The player's pets that count for a tier, and whether they are enough to sign up. */
export function candidatesFor(tier: number): { pets: YiShouVo[]; areEnough: boolean } {
  const [star = 0, count = 0] = Config.wdbm_254[tier]?.tjcs ?? [];
  const pets = [...YiShouCtrl.gInst().yiShouData.values()].filter((pet) => pet.star >= star);
  return { pets, areEnough: pets.length >= count };
}
