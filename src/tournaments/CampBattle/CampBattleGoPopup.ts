/*
 * Shows the items behind one constant and offers a button that leads on to the battle. The button
 * closes this pop-up and leaves the next step to the controller's onZhenyingBtn.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as CampBattle from './CampBattle.pkg';
import { CampBattleCtrl } from './CampBattleCtrl';

const REWARDS = 210_014;

/** Calls the player to a battle that goes on. */
@OrvaneViewReg(UIConstEnum.CampBattleGoPopup, LayerType.tipsLayer)
export class CampBattleGoPopup extends component<typeof CampBattle.CampBattleGoPopup>(
  'CampBattle',
  'CampBattleGoPopup',
) {
  override onConstruct(): void {
    this.btn_go.onClick(() => {
      // Closed by its own id before the controller takes over, so nothing after this may rely on
      // the pop-up being open.
      ViewMgr.close(UIConstEnum.CampBattleGoPopup);
      CampBattleCtrl.gInst().onZhenyingBtn();
    });
  }

  open(): void {
    // The items are looked up again at each opening.
    this.list.show(CommonUtils.getConstItems(REWARDS), (cell, item) => cell.setData(item));
  }
}
