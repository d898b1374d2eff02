import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type * as Equip from './Equip.pkg';
import { type Attribute, showAttribute } from './showAttribute';

export class EquipAttrItem extends component<typeof Equip.EquipAttrItem>('Equip', 'EquipAttrItem') {
  setData([id, value]: Attribute): void {
    showAttribute(this.attrIcon, this.typeLb, id);
    this.numLb.text = AttrNameConst.getValByType(id, value);
  }
}
