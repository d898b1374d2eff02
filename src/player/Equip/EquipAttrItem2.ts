/*
 * Puts two attributes side by side for comparison, each drawn from its own id, so the right half
 * may name a different attribute than the left.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { type Attribute, showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as Equip from './Equip.pkg';

export class EquipAttrItem2 extends component<typeof Equip.EquipAttrItem2>('Equip', 'EquipAttrItem2') {
  setData([id, value]: Attribute, [nextId, nextValue]: Attribute): void {
    showAttribute(this.attrIcon0, this.nameLb0, id);
    this.numLb0.text = AttrNameConst.getValByType(id, value);
    showAttribute(this.attrIcon1, this.nameLb1, nextId);
    this.numLb1.text = AttrNameConst.getValByType(nextId, nextValue);
  }
}
