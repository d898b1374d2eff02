/*
 * Shows the present period's gift packs and sends the player's choice to the server. Opening sets
 * the giver's picture and draws the list; each notice about the feeding state draws the list
 * again. The counts of what was bought come from NorthFishCtrl, so the view keeps none itself.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishCtrl } from './NorthFishCtrl';

/** Gifts with food for the great fish: free ones, and some for goods or money. */
@OrvaneViewReg(UIConstEnum.north_fish_gift, LayerType.tipsLayer)
@during(UIConstEnum.north_fish)
export class NorthFishFeedGiftView extends component<typeof NorthFish.NorthFishFeedGiftView>(
  'NorthFish',
  'NorthFishFeedGiftView',
) {
  open(): void {
    CommonManager.setNorthFish(this.giver, Config.bmrk_264[NorthFishCtrl.gInst().curQs]?.zl ?? '');
    this.updateView();
  }

  registerEvent(on: boolean): void {
    // A taken gift is not marked here: its new count arrives with the server's next feeding state,
    // which raises this notice.
    GameWorld.control.register(on, MsgType.update_northFish_feed, this.updateView, this);
  }

  updateView(): void {
    const store = NorthFishCtrl.gInst();
    showPacks(
      this.list,
      DBRecord.fetchKvs('bmyylb_264', { qs: store.curQs }),
      (gift) => store.boughtOf(gift),
      (gift) => store.CS_23869(gift),
    );
  }
}
