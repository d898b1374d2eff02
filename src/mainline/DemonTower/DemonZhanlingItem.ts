import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { makeItemListArr } from '@/ui/widgets/common/itemLists';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';

interface PassStep {
  readonly cfg: Row<'jcytzl_213'>;
  /** Of the free reward. */
  readonly statue: ClaimState;
  /** True while the paid track is not bought. */
  readonly lock: boolean;
}

/** One step of the tower's pass. */
export class DemonZhanlingItem extends component<typeof DemonTower.DemonZhanlingItem>(
  'DemonTower',
  'DemonZhanlingItem',
) {
  setData({ cfg, statue, lock }: PassStep): void {
    const [free] = makeItemListArr(cfg.mianfei);
    const paid = makeItemListArr(cfg.fufei);
    const paidStatue = isOwed(cfg) ? ClaimState.Ready : statue;
    const claim = Handler.create(null, () => DemonTowerCtrl.gInst().CS_907());
    this.reach.selectedIndex = Number(statue !== ClaimState.Idle);
    this.grid.setData(free, statue, false, claim);
    this.itemList.show(paid, (cell, item) => cell.setData(item, paidStatue, lock, claim));
    this.cengLb.text = cfg.tongguan;
  }
}

/** A paid track bought late still owes the rewards of the floors whose free ones are claimed. */
function isOwed({ qs, tongguan }: Row<'jcytzl_213'>): boolean {
  const { warOrderAdvFirst, warOrderReceiveId = 0 } = DemonTowerCtrl.gInst();
  return !warOrderAdvFirst.includes(qs) && warOrderReceiveId >= tongguan;
}
