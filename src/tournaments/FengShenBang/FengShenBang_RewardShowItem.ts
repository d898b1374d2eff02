/*
 * Fills one row of the place rewards from a row of fsb_112: the places it covers and the items
 * they bring.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FengShenBang from './FengShenBang.pkg';

/** What a range of places brings. */
export class FengShenBang_RewardShowItem extends component<typeof FengShenBang.FengShenBang_RewardShowItem>(
  'FengShenBang',
  'FengShenBang_RewardShowItem',
) {
  setData({ zdpm: first, zgpm: last, jl }: Row<'fsb_112'>): void {
    // A range of one place is written as one number: 3 and 3 give 3, while 4 and 8 give 4-8.
    showPlace(this, first, first === last ? String(first) : `${first}-${last}`);
    this.list.show(CommonUtils.makeItemListArr(jl), (cell, item) => cell.setData(item));
  }
}
