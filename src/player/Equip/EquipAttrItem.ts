/*
 * Draws one attribute as an icon, a name and a number, where the id decides the first two and also
 * how AttrNameConst formats the value.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { type Attribute, showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as Equip from './Equip.pkg';

export class EquipAttrItem extends component<typeof Equip.EquipAttrItem>('Equip', 'EquipAttrItem') {
  setData([id, value]: Attribute): void {
    showAttribute(this.attrIcon, this.typeLb, id);
    this.numLb.text = AttrNameConst.getValByType(id, value);
  }
}
