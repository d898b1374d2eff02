import { Handler } from '@/core/utils/Handler';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { makeItemListArr } from '@/ui/widgets/common/itemLists';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DemonTower from './DemonTower.pkg';

interface Claims {
  /** The levels of the pass whose paid rewards have been claimed before. */
  readonly warOrderAdvFirst: readonly number[];
  /** The highest floor whose rewards are claimed. */
  readonly warOrderReceiveId: number;
  CS_907(): void;
}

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
    const claim = Handler.create(null, claimAll);
    this.grid.setData(free, statue, false, claim);
    this.itemList.show(paid, (cell, item) => cell.setData(item, paidStatue, lock, claim));
    this.cengLb.text = cfg.tongguan;
  }
}

/** A paid track bought late still owes the rewards of the floors whose free ones are claimed. */
function isOwed({ qs, tongguan }: Row<'jcytzl_213'>): boolean {
  const claims = findInstance<Claims>('DemonTowerCtrl');
  return !!claims && !claims.warOrderAdvFirst.includes(qs) && claims.warOrderReceiveId >= tongguan;
}

function claimAll(): void {
  findInstance<Claims>('DemonTowerCtrl')?.CS_907();
}
