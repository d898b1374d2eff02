import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import type { UIList } from '@/layer/list/UIList';
import type { AnyItem } from '../common/itemLists';
import type { GridCom } from '../items/GridCom';

/** Chapter 3, stage 2. */
const FIRST_STAGE = 3002;

/** Beginners can't open tooltips from rewards: they would lose their way. */
export function areRewardsTouchable(): boolean {
  return MainLineGuajiVo.gInst().getCurGuankaId() >= FIRST_STAGE;
}

/** Lists what a battle or a level has brought. */
export function listRewards(list: UIList<GridCom>, rewards: readonly AnyItem[]): void {
  list.show(rewards, (cell, item) => {
    cell.setData(item);
    cell.touchable = areRewardsTouchable();
  });
}
