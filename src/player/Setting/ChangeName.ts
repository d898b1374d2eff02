/*
 * Asks for a new role name, checks it and sends it. Opening empties the field and shows a price if
 * the change costs something. Confirming has three outcomes: the debug word sends its message, a
 * wrong length shows a tip, and both leave the dialog open; a fitting name is sent and the dialog
 * closes without waiting for an answer.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { typeOnHost } from '@/ui/widgets/typeOnHost';
import type * as Setting from './Setting.pkg';
import { SetttingController } from './SetttingController';

const PRICE = 101301;
const AMOUNT_ALONE = '{1}';
const LONGEST = 6;

/** Asks for a new name of the role. */
@OrvaneViewReg(UIConstEnum.ChangeName, LayerType.tipsLayer)
export class ChangeName extends component<typeof Setting.ChangeName>('Setting', 'ChangeName') {
  override onConstruct(): void {
    this.confirmBtn.on(UIEvent.CLICK, this.#confirm, this);
    this.cancelBtn.on(UIEvent.CLICK, this.#leave, this);
    typeOnHost(this.inputText);
  }

  open(): void {
    this.inputText.text = '';
    // A freeName of 1 means that the change costs; without role info it counts as free.
    const costs = RoleCtrl.gInst().getRoleInfo()?.freeName === 1;
    this.c1.selectedIndex = Number(costs);
    const [price] = CommonUtils.getConstItems(PRICE);
    if (costs && price) this.costLb.setData(price, AMOUNT_ALONE);
  }

  #confirm(): void {
    const name = this.inputText.text.trim();
    // Spreading counts code points, so an emoji that name.length counts as 2 is 1 here. A name of
    // mere spaces is trimmed to 0.
    const { length } = [...name];
    // Tested before the length, so the debug word isn't bound to six characters.
    if (isDebugWord(name)) GameWorld.control.notify(MsgType.gm_show_or_hide);
    else if (length < 1 || length > LONGEST) ViewMgr.gInst().showTips('请输入1-6个字符');
    else {
      SetttingController.gInst().changeName_CS_143({ name });
      this.#leave();
    }
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.ChangeName);
  }
}

/** Shows testers the debug button, or hides it again. */
function isDebugWord(name: string): boolean {
  const { isDebugModel, isWhitePlayer } = LoginParams.gInst();
  // An empty field is ruled out first and never counts as the word, whatever the settings hold.
  return name !== '' && name === settings().debugWord && (isDebugModel || isWhitePlayer);
}
