/*
 * Shows a slot's level beside the next one: level 5 gives 强化等级5 and 6级.
 */
import { component } from '@/layer/layout/component';
import type * as Equip from './Equip.pkg';

export class EquipAttrItem3 extends component<typeof Equip.EquipAttrItem3>('Equip', 'EquipAttrItem3') {
  setData(level: number): void {
    this.typeLb.text = `强化等级${level}`;
    this.numLb.text = `${level + 1}级`;
  }
}
