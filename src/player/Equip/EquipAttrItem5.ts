/*
 * Compares an old and a new value of one attribute; the single id names the row and formats both
 * numbers, so both must belong to that attribute.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { type Attribute, showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as Equip from './Equip.pkg';

export class EquipAttrItem5 extends component<typeof Equip.EquipAttrItem5>('Equip', 'EquipAttrItem5') {
  setData([id, value]: Attribute, newValue: number): void {
    showAttribute(this.attrIcon0, this.nameLb0, id);
    this.numLb0.text = AttrNameConst.getValByType(id, value);
    this.numLb1.text = AttrNameConst.getValByType(id, newValue);
  }
}
