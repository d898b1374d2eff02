/*
 * Draws one row in the list of a unit's stars: what the star gives, and whether the current star
 * has reached it.
 */
import { describeGain } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as ShenTong from './ShenTong.pkg';

const ROOM = 7;

/** What a star of a unit gives. */
export class ShenTongStarItem2 extends component<typeof ShenTong.ShenTongStarItem2>(
  'ShenTong',
  'ShenTongStarItem2',
) {
  setData({ star, attr }: Row<'stsx_265'>, index: number, currentStar: number): void {
    this.c1.selectedIndex = index % 2;
    this.c2.selectedPage = currentStar >= star ? 'reached' : 'ahead';
    this.contentLb.text = `【${star}星激活】:${attr.map(describeGain).join(', ')}`;
    // Measured after the text is set, since a longer list of gains can make the label taller.
    this.height = this.contentLb.height + ROOM;
  }
}
