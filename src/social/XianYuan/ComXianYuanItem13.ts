/*
 * Draws one attribute from a pair of id and value: showAttribute fills the picture and label from
 * the id, the value goes in beside them.
 */
import { component } from '@/layer/layout/component';
import { type Attribute, showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as XianYuan from './XianYuan.pkg';

/** An attribute that the bond's level gives. */
export class ComXianYuanItem13 extends component<typeof XianYuan.ComXianYuanItem13>(
  'XianYuan',
  'ComXianYuanItem13',
) {
  setData([id, value]: Attribute): void {
    showAttribute(this.img_Stats, this.txt_Stats, id);
    this.txt_num.text = value;
  }
}
