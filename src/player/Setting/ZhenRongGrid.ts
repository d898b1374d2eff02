import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as Setting from './Setting.pkg';

/** A pet, and how many of those that it takes the player can give. */
export class ZhenRongGrid extends component<typeof Setting.ZhenRongGrid>('Setting', 'ZhenRongGrid') {
  setData(_index: number, pet: YiShouVo, slot: number): void {
    this.grid.setData(pet);
    this.itemGrid.visible = false;
    const chosen = materialsFor(pet, slot);
    this.costLb.setLb(chosen, pet.power);
    this.costLb.visible = false;
  }
}

/** The choice for a slot stays until it is used. */
function materialsFor(pet: YiShouVo, slot: number): number {
  const store = YiShouCtrl.gInst();
  store.costData[slot] ??= store
    .getDataByBaseIdAndStar(pet, pet.star)
    .filter(({ lock_status, pos }) => !lock_status && !pos)
    .slice(0, pet.power);
  return store.costData[slot].length;
}
