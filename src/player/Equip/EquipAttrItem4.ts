/*
 * Shows one attribute's value now and at the next level.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { type Attribute, showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as Equip from './Equip.pkg';

export class EquipAttrItem4 extends component<typeof Equip.EquipAttrItem4>('Equip', 'EquipAttrItem4') {
  setData([id, value]: Attribute, nextValue: number): void {
    showAttribute(this.attrIcon, this.typeLb, id);
    // Has to follow showAttribute, which is handed the same label: the value is appended to the
    // text already there.
    this.typeLb.text += AttrNameConst.getValByType(id, value);
    this.numLb.text = AttrNameConst.getValByType(id, nextValue);
  }
}
