/*
 * A dialog that hands the typed code to the controller and closes at once. Nothing here waits for
 * a reply, so a refusal reaches the player in some other way than through this dialog.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Setting from './Setting.pkg';
import { SetttingController } from './SetttingController';

/** Redeems a code. */
@OrvaneViewReg(UIConstEnum.DuihuanCode, LayerType.tipsLayer)
export class DuihuanCode extends component<typeof Setting.DuihuanCode>('Setting', 'DuihuanCode') {
  override onConstruct(): void {
    this.confirmBtn.on(UIEvent.CLICK, this.#confirm, this);
    this.cancelBtn.on(UIEvent.CLICK, this.#leave, this);
  }

  open(): void {
    // Clears what an earlier opening may have left in the field.
    this.inputText.text = '';
  }

  #confirm(): void {
    SetttingController.gInst().CS_23301(this.inputText.text);
    this.#leave();
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.DuihuanCode);
  }
}
