import { component } from '@/layer/layout/component';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';

/** A line of the list, whose last one may be half empty. */
export class FabaoItemGro extends component<typeof Fabao.FabaoItemGro>('Fabao', 'FabaoItemGro') {
  setData([first, second]: readonly FabaoEntry[]): void {
    if (first) this.item1.setData(first);
    this.item2.visible = second !== undefined;
    if (second) this.item2.setData(second);
  }
}
