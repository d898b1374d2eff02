import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';

/** The cards of a pet: the dot says that there are enough to make it. */
export class BagGrid extends component<typeof Common.BagGrid>('Common', 'BagGrid') {
  setData(vo: AnyItem): void {
    const needed = Config.hecheng_212[Number(vo.id)]?.num ?? 0;
    this.grid.setData(vo);
    this.grid.redImg.visible = needed > 0 && vo.count >= needed;
    this.bar.max = needed;
    this.bar.value = vo.count;
  }
}
