import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as GongMing from './GongMing.pkg';

/** An attribute, and how much of it there is. */
export class attrCom extends component<typeof GongMing.attrCom>('GongMing', 'attrCom') {
  setData(attribute: number, value: number): void {
    this.img_Stats.url = CommonManager.getCommonUrl(attribute) ?? '';
    this.txt_Stats.text = AttrNameConst.getAttrName(attribute);
    this.txt_num.text = value;
  }
}
