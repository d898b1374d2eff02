/*
 * Shows a row of one or two boards: a second entry switches the state to halves, and data goes
 * only to the cards visible in that state.
 */
import { component } from '@/layer/layout/component';
import type * as Rank from './Rank.pkg';
import type { RankItemVo } from './RankItemVo';

/** One wide board, or two beside each other. */
export class RankListItem extends component<typeof Rank.RankListItem>('Rank', 'RankListItem') {
  setData([first, second]: readonly RankItemVo[]): void {
    this.state.selectedPage = second ? 'halves' : 'whole';
    if (!first) return;
    if (!second) {
      this.longItem.setData(first);
      return;
    }
    this.short1.setData(first);
    this.short2.setData(second);
  }
}
