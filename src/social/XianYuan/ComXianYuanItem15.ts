/*
 * Shows the ring item of one partner, or hides itself when given null; the ring's number is turned
 * into an item by itemOfRing.
 */
import { component } from '@/layer/layout/component';
import { itemOfRing } from './rings';
import type { FormPlayerStruct } from './XianYuan.messages';
import type * as XianYuan from './XianYuan.pkg';

/** A partner's ring. */
export class ComXianYuanItem15 extends component<typeof XianYuan.ComXianYuanItem15>(
  'XianYuan',
  'ComXianYuanItem15',
) {
  setData(member: FormPlayerStruct | null): void {
    this.visible = member !== null;
    if (member) this.left_jiezhi.setData(itemOfRing(member.ring));
  }
}
