/*
 * Shows the wake-up packs, sorted into tabs by price. open takes the packs alive at that moment
 * and makes a tab for each price among them; turning to a tab hands GiftPages the packs of that
 * price alone. Updates redraw the current page, but change neither the tabs nor the list.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { GiftPages } from './GiftPages';
import type { LtGiftInfo } from './TimeLimited.messages';
import type * as TimeLimited from './TimeLimited.pkg';
import { TimeLimitedCtrl } from './TimeLimitedCtrl';

const TITLES = ['仙尊助力', '至尊助力'];
/** Packs of other prices have a tab, but no pages. */
const PRICES = [68, 128, 198];

/** Packs that welcome back who has been away, a tab for each price. */
@OrvaneViewReg(UIConstEnum.wakeUpLimited, LayerType.tipsLayer)
export class WakeUpGiftView extends component<typeof TimeLimited.WakeUpGiftView>(
  'TimeLimited',
  'WakeUpGiftView',
) {
  #pages!: GiftPages;
  /**
   * Fixed while the view is open, because the index of a tab stands for a place in #prices, which
   * is worked out from this list.
   */
  #gifts: readonly LtGiftInfo[] = [];

  override onConstruct(): void {
    this.#pages = new GiftPages(this);
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
  }

  open(): void {
    showScenery({ spineComp: this.spineComp }, UIConstEnum.wakeUpLimited);
    this.#gifts = TimeLimitedCtrl.gInst().aliveGifts(true);
    this.tabList.show(this.#prices, (tab, _, index) => {
      tab.title = TITLES[index] ?? '';
    });
    this.tabList.selectedIndex = 0;
    // Draws the first tab directly, without waiting for a tap.
    this.#turn();
  }

  /** The packs stay as they were when it opened. */
  refresh(): void {
    this.#pages.draw();
  }

  close(): void {
    this.#pages.stop();
    this.spineComp.clearData();
    TimeLimitedCtrl.gInst().cleanWakeUpGift();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.timeLimited_update, this.#pages.draw, this.#pages);
  }

  get #prices(): number[] {
    // A Set keeps the order of first appearance: packs at 68, 128 and 68 give the tabs 68 and 128.
    return [...new Set(this.#gifts.map(priceOf))];
  }

  #turn(): void {
    // Without packs there is no price at the index; 0 isn't in PRICES, so the page is empty.
    const price = this.#prices[this.tabList.selectedIndex] ?? 0;
    // A tab whose price isn't in PRICES gets an empty list, which hides the page instead of
    // leaving that of the tab before.
    const gifts = this.#gifts.filter((gift) => PRICES.includes(price) && priceOf(gift) === price);
    // The new pack is kept until the view closes, so coming back to its tab begins with it again.
    this.#pages.show(gifts, TimeLimitedCtrl.gInst().newWakeUpGift);
  }
}

function priceOf({ giftId }: LtGiftInfo): number {
  // The pack's own row has no price; it comes from the product that recharge_id names.
  return CommonUtils.getPrice(rowIn(Config.B_116, giftId).recharge_id);
}
