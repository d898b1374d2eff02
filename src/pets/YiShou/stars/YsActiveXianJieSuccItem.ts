import { component } from '@/layer/layout/component';
import type * as YiShou from '../YiShou.pkg';

/** How much more of an attribute there is. */
export class YsActiveXianJieSuccItem extends component<typeof YiShou.YsActiveXianJieSuccItem>(
  'YiShou',
  'YsActiveXianJieSuccItem',
) {
  setData(bonus: string, attribute: number): void {
    this.c1.selectedIndex = attribute;
    this.attrLb0.text = bonus;
  }
}
