/*
 * Shows a target with its rewards and claim state, and offers the ways on from it. The caller
 * supplies both the text and the claim callback, so the row itself sends no request.
 */
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import { showGoal } from '../container/showGoal';
import type * as PengLaiGe from './PengLaiGe.pkg';

interface Target {
  readonly ID: number;
  readonly reward: GoodsList;
  readonly LingquState: PrizeState;
}

/** A target of the builders. */
export class ComPengLaiGeItem4 extends component<typeof PengLaiGe.ComPengLaiGeItem4>(
  'PengLaiGe',
  'ComPengLaiGeItem4',
) {
  override onConstruct(): void {
    // The destination is the same for every target, so this is wired once.
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.PengLaiGe_Ta));
  }

  setData({ ID, reward, LingquState }: Target, text: string, claim: (id: number) => void): void {
    showGoal(this, text, LingquState, reward);
    // The handler holds this target's ID and must be set along with the data.
    this.btn_lingqu.onClick(() => claim(ID));
  }
}
