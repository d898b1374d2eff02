/*
 * Fills one privilege line; index 0 of c1 is its new page, 1 the plain one with a faded star.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as Vip from './Vip.pkg';

export class VipLb extends component<typeof Vip.VipLb>('Vip', 'VipLb') {
  setData({ sfx, tqms }: Row<'zzvtq_224'>): void {
    this.c1.selectedIndex = sfx === 1 ? 0 : 1;
    this.contentLb.text = tqms;
  }
}
