/*
 * Shows the one purchase of the first recharge above three day cards. Opening sets the background
 * and the creature for the current period, then #draw fills in what depends on the player. The
 * update message runs #draw alone, so the scenery stays while the cards and the pay button change.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { periodOf } from '../periodOf';
import { showSwimmer } from '../showSwimmer';

const { NorthFish_shouchong } = UIConstEnum;

/** One purchase, which pays on three days of the event. */
@OrvaneViewReg(NorthFish_shouchong, LayerType.tipsLayer)
@during(UIConstEnum.NorthFish_shouchong)
export class NorthFishFristRechargeView extends component<typeof NorthFish.NorthFishFristRechargeView>(
  'NorthFish',
  'NorthFishFristRechargeView',
) {
  override onConstruct(): void {
    this.btn_close.onClick(() => ViewMgr.close(NorthFish_shouchong));
  }

  open(): void {
    const qs = periodOf(NorthFish_shouchong);
    CommonManager.setBg(this.water.bg, `${NorthFish_shouchong}_${qs}`);
    showSwimmer(this, Config.bmrk_264[qs]?.sc);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_shouchong_update, this.#draw, this);
  }

  #draw(): void {
    const { qs = 0, buy, actDay = 0, rewardList = [] } = NorthFishVo.gInst().getshouchongInfo();
    const offer = Config.hdsc_264[qs];
    // Without info qs falls back to 0; when no row fits, the cards are left as they are.
    if (!offer) return;
    this.c1.selectedPage = buy ? 'bought' : 'buy';
    this.btn_chongzhi.setProduct(offer.cz);
    [this.com_reward0, this.com_reward1, this.com_reward2].forEach((card, index) => {
      const day = index + 1;
      // Before the purchase no day counts as reached, however far the event has run. A purchase on
      // day 2 therefore opens days 1 and 2 together.
      const isReached = Boolean(buy) && actDay >= day;
      const rewards = [offer.reward1, offer.reward2, offer.reward3][index] ?? [];
      // With buy 1, actDay 2 and rewardList [1], day 1 is claimed, day 2 is ready and day 3 is
      // still to come.
      const state = claimState(isReached && rewardList.includes(day), isReached);
      // The claim names the period from the info, the same one whose rewards are on the card, and
      // not the one that open looked up.
      card.setData(day, rewards, state, () => NorthFishCtrl.gInst().CG23861(qs, day));
    });
  }
}
