/*
 * Shows one step of the pass: the floor it asks for, its free reward and the rewards of the paid
 * pass. States come from the store, and a claim from any cell sends the same request, which names
 * no step.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

/** A step of the pass. */
export class TreasureHuntZlItem extends component<typeof TreasureHunt.TreasureHuntZlItem>(
  'TreasureHunt',
  'TreasureHuntZlItem',
) {
  setData(step: Row<'lytbzl_617'>): void {
    const store = TreasureHuntCtrl.gInst();
    // Makes a new handler per cell, so no two cells share one.
    const claim = () => Handler.create(null, () => store.CS_23215());
    const [free] = CommonUtils.makeItemListArr(step.reward1);
    this.scoreLb.text = `${step.cs}层`;
    // Reaching the floor exactly is enough: floor 10 with a step of 10 gives "reached".
    this.c1.selectedPage = store.cs < step.cs ? 'ahead' : 'reached';
    this.grid1.setData(free, store.passState(step, false), false, claim());
    this.list.show(CommonUtils.makeItemListArr(step.reward2), (cell, item) =>
      cell.setData(item, store.passState(step, true), !store.hasPass, claim()),
    );
  }
}
