/*
 * Draws the player on the left and, if there is a bond, the partner on the right, followed by the
 * two currencies. The partner comes from XianYuanVo at each draw.
 */
import { component } from '@/layer/layout/component';
import { JADE, STONES } from '@/tables/GoodsList';
import { OTHER, OWN } from './colors';
import { ownPerson } from './ownPerson';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanVo } from './XianYuanVo';

/** Both partners, and what the player can spend. */
export class Pair extends component<typeof XianYuan.Pair>('XianYuan', 'Pair') {
  draw(): void {
    const partner = XianYuanVo.gInst().getRightInfo()?.person;
    this.com_left.setData(ownPerson(), OWN);
    // The thread and knot join the two figures, so they come and go with the partner.
    for (const part of [this.com_right, this.thread, this.knot]) part.visible = Boolean(partner);
    if (partner) this.com_right.setData(partner, OTHER);
    this.drawMoney();
  }

  drawMoney(): void {
    this.money0.showMoney(JADE);
    this.money1.showMoney(STONES);
  }
}
