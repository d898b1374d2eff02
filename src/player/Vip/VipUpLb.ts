/*
 * Fills one privilege line of the level pop-up; even indexes get a background, which makes
 * stripes.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as Vip from './Vip.pkg';

export class VipUpLb extends component<typeof Vip.VipUpLb>('Vip', 'VipUpLb') {
  setData(index: number, { tqms }: Row<'zzvtq_224'>): void {
    this.bg.visible = index % 2 === 0;
    this.contentLb.text = tqms;
  }
}
