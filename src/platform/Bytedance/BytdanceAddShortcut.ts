/*
 * Shows two rewards with their claim buttons, and a button that asks the platform for a shortcut.
 * A claim only sends a request; the pages change in `#update`, which reads the login parameters
 * and the controller at opening and after each update message. `open` subscribes and `close`
 * unsubscribes, so the calls belong in pairs.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { PlatformMgr } from '../PlatformMgr';
import { ShortcutReward } from './Bytedance.messages';
import type * as Bytedance from './Bytedance.pkg';
import { BytedanceCtrl } from './BytedanceCtrl';
import { rewardPage } from './rewardPage';
import { showRewards } from './showRewards';

const REWARDS_FOR_ADDING = 215102;
const REWARDS_FOR_LOGIN = 215103;

/** Rewards players who put the game on their desktop, and who come from there. */
@OrvaneViewReg(UIConstEnum.bytedance_addshort, LayerType.tipsLayer)
export class BytdanceAddShortcut extends component<typeof Bytedance.BytdanceAddShortcut>(
  'Bytedance',
  'BytdanceAddShortcut',
) {
  override onConstruct(): void {
    // Returns a handler for one reward, so nothing is sent until the click.
    const claim = (reward: ShortcutReward) => () => BytedanceCtrl.gInst().CS_24103(reward);
    this.drawBt0.on(UIEvent.CLICK, claim(ShortcutReward.Added));
    this.drawBt1.on(UIEvent.CLICK, claim(ShortcutReward.LoggedIn));
    this.goBt.on(UIEvent.CLICK, () => PlatformMgr.gInst().addShortcut());
  }

  open(): void {
    showRewards(this.list0, REWARDS_FOR_ADDING);
    showRewards(this.list1, REWARDS_FOR_LOGIN);
    // Draws the state as it stands; the message below covers later changes.
    this.#update();
    MsgCenter.on(MsgType.bytedance_update, this.#update, this);
  }

  close(): void {
    // Type, method and owner must stay the same as in `open`.
    MsgCenter.off(MsgType.bytedance_update, this.#update, this);
  }

  #update(): void {
    const { isAddShortcut } = LoginParams.gInst();
    const { addReward, loginReward } = BytedanceCtrl.gInst();
    // Both rows depend on the shortcut: the second differs only in the reward state it passes.
    this.stCtrl0.selectedIndex = rewardPage(isAddShortcut, addReward);
    this.stCtrl1.selectedIndex = rewardPage(isAddShortcut, loginReward);
  }
}
