/*
 * Fills one cell of the attribute grid: showAttribute gets the icon and name fields with the
 * attribute's id, and the value is written unchanged.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as GongMing from './GongMing.pkg';

/** An attribute, and how much of it there is. */
@registered
export class attrCom extends component<typeof GongMing.attrCom>('GongMing', 'attrCom') {
  setData(attribute: number, value: number): void {
    showAttribute(this.img_Stats, this.txt_Stats, attribute);
    this.txt_num.text = value;
  }
}
