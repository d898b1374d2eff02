import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as SiXiangTa from './SiXiangTa.pkg';

/** The pets of a lent team, and how strong they are. */
export class ComSiXiangTaItem12 extends component<typeof SiXiangTa.ComSiXiangTaItem12>(
  'SiXiangTa',
  'ComSiXiangTaItem12',
) {
  setData(pets: readonly YiShouVo[], power: number | string): void {
    this.list_hero.show(pets, (cell, pet) => cell.setData(pet));
    this.powerLb.text = power;
  }
}
