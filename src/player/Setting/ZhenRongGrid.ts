import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { ShownPet } from '@/ui/widgets/pets/ShownPet';
import type * as Setting from './Setting.pkg';

interface Pet extends ShownPet {
  /** How many others of its kind and star it takes. */
  readonly power: number;
  readonly lock_status: number;
  /** Above 0 in a formation. */
  readonly pos: number;
}

interface PetStore {
  /** What has been chosen for each slot. */
  costData: { readonly vo: Pet; readonly index: number }[][];
  getDataByBaseIdAndStar(pet: Pet, star: number): Pet[];
}

/** A pet, and how many of those that it takes the player can give. */
export class ZhenRongGrid extends component<typeof Setting.ZhenRongGrid>('Setting', 'ZhenRongGrid') {
  setData(_index: number, pet: Pet, slot: number): void {
    this.grid.setData(pet);
    this.itemGrid.visible = false;
    const chosen = materialsFor(pet, slot);
    this.costLb.setLb(chosen, pet.power);
    this.costLb.visible = false;
  }
}

/** The choice for a slot stays until it is used. */
function materialsFor(pet: Pet, slot: number): number {
  const store = findInstance<PetStore>('YiShouCtrl');
  if (!store) return 0;
  store.costData[slot] ??= store
    .getDataByBaseIdAndStar(pet, pet.star)
    .filter(({ lock_status, pos }) => !lock_status && !pos)
    .slice(0, pet.power)
    .map((vo, index) => ({ vo, index }));
  return store.costData[slot].length;
}
