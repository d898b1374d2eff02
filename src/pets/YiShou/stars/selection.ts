import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Chosen } from '../Material';
import type { PetCosts } from '../PetCost';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import type { YiShouStarGrid } from './YiShouStarGrid';

/** Lets the player choose for the part of the cost that was tapped. */
export function openSelection({ starData, vo, index, isForPets }: YiShouStarGrid): void {
  if (isForPets) ViewMgr.open(UIConstEnum.yishou_star_select, { arr: starData, vo, index });
}

/** Says so while too little is chosen. */
export function lacksMaterials(costs: PetCosts, tip: string): boolean {
  const { costData } = YiShouCtrl.gInst();
  const isShort = costs.some(([, , count], entry) => (costData[entry]?.length ?? 0) < count);
  if (isShort) ViewMgr.gInst().showTips(tip);
  return isShort;
}

/** Keeps the pet as it is now for what shows its success. The choice stays until then: it may be refused. */
export function takeChosen(pet: YiShouVo): Chosen {
  const store = YiShouCtrl.gInst();
  store.curVo = pet.copy();
  return store.costData;
}
