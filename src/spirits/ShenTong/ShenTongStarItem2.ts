import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { Config } from '@/tables/Config';
import type * as ShenTong from './ShenTong.pkg';

/** Attributes that are told in hundredths of a percent. */
const SHARE = 2;
const ROOM = 7;

/** What a star of a unit gives. */
export class ShenTongStarItem2 extends component<typeof ShenTong.ShenTongStarItem2>(
  'ShenTong',
  'ShenTongStarItem2',
) {
  setData({ star, attr }: Row<'stsx_265'>, index: number, currentStar: number): void {
    this.c1.selectedIndex = index % 2;
    this.c2.selectedPage = currentStar >= star ? 'reached' : 'ahead';
    this.contentLb.text = `【${star}星激活】:${attr.map(describe).join(', ')}`;
    this.height = this.contentLb.height + ROOM;
  }
}

function describe([id, value]: readonly [number, number]): string {
  const { name, type } = Config.sx_005[id];
  return `${name}+${type === SHARE ? `${value / 100}%` : value}`;
}
