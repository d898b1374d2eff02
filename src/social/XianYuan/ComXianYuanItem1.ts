import { component } from '@/layer/layout/component';
import type { Person } from './ownPerson';
import type * as XianYuan from './XianYuan.pkg';

/** One of both above the paper of their pages. */
export class ComXianYuanItem1 extends component<typeof XianYuan.ComXianYuanItem1>(
  'XianYuan',
  'ComXianYuanItem1',
) {
  setData({ name, model }: Person, color: string): void {
    this.txt_name.text = name;
    this.txt_name.color = color;
    this.spineComp.setSetting({ id: model });
  }
}
