/*
 * Runs the window of the sidebar reward. Opening it fills the goods list and picks a page; a claim
 * goes through the controller to the zone, whose answer raises bytedance_update, and that picks
 * the page again. It listens for this message just while it is open.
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
import type * as Bytedance from './Bytedance.pkg';
import { BytedanceCtrl } from './BytedanceCtrl';
import { rewardPage } from './rewardPage';
import { showRewards } from './showRewards';

const REWARDS = 215101;

/** Rewards players who come from Douyin's sidebar, and leads the others there. */
@OrvaneViewReg(UIConstEnum.bytedance_cebianlan, LayerType.tipsLayer)
export class BytedanceCeBianLan extends component<typeof Bytedance.BytedanceCeBianLan>(
  'Bytedance',
  'BytedanceCeBianLan',
) {
  override onConstruct(): void {
    this.drawBt.on(UIEvent.CLICK, () => BytedanceCtrl.gInst().CS_24101());
    this.goBt.on(UIEvent.CLICK, () => PlatformMgr.gInst().navigateTosidebar());
  }

  open(): void {
    showRewards(this.list, REWARDS);
    // The state may have arrived before the window opened, so the first page can't wait for a
    // message.
    this.#update();
    MsgCenter.on(MsgType.bytedance_update, this.#update, this);
  }

  close(): void {
    MsgCenter.off(MsgType.bytedance_update, this.#update, this);
  }

  #update(): void {
    const isFromSidebar = LoginParams.gInst().isBytedanceReward === 0;
    // The index relies on the order of RewardPage: from the sidebar with rewardSt 0 it is 1,
    // Claimable.
    this.stCtrl.selectedIndex = rewardPage(isFromSidebar, BytedanceCtrl.gInst().rewardSt);
  }
}
