/*
 * Shows a pet kind's vote count as a button that opens the ranking.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YiShou from './YiShou.pkg';

/** How many players have voted for a kind of pet. */
export class ChildYiShouHeat extends component<typeof YiShou.ChildYiShouHeat>(
  'YiShou',
  'ChildYiShouHeat',
  UIButton,
) {
  override onConstruct(): void {
    this.onClick(() => ViewMgr.open(UIConstEnum.DaShenZhenRong_Rank));
  }

  setData(kind: number): void {
    // The vote store is looked up by name and may be absent. The button is then hidden and its
    // text set to 0; it is hidden as well while the voting feature is locked.
    const votes = findInstance('DaShenZhenRongVo');
    this.visible = votes !== undefined && FuncOpenCtrl.gInst().isOpen(UIConstEnum.DaShenZhenRong_Main);
    this.txt_heat.text = votes?.getHeatByYishouId(kind) ?? 0;
  }
}
