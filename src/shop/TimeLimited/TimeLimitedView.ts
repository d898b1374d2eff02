/*
 * Shows the packs that aren't of the wake-up kind, and leaves the drawing to GiftPages. open hands
 * it the packs alive at that moment and the newest one; later updates only draw the current page
 * again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { GiftPages } from './GiftPages';
import type * as TimeLimited from './TimeLimited.pkg';
import { TimeLimitedCtrl } from './TimeLimitedCtrl';

/** Packs that are offered for a few hours. */
@OrvaneViewReg(UIConstEnum.timeLimited, LayerType.tipsLayer)
export class TimeLimitedView extends component<typeof TimeLimited.TimeLimitedView>(
  'TimeLimited',
  'TimeLimitedView',
) {
  #pages!: GiftPages;

  override onConstruct(): void {
    // Made here, as open, close and registerEvent all use it.
    this.#pages = new GiftPages(this);
  }

  open(): void {
    const store = TimeLimitedCtrl.gInst();
    showScenery({ spineComp: this.spineComp }, UIConstEnum.timeLimited);
    this.btn_buy.playEff();
    this.#pages.show(store.aliveGifts(false), store.newGift);
  }

  /** The packs stay as they were when it opened. */
  refresh(): void {
    this.#pages.draw();
  }

  close(): void {
    // Ends the countdown, which would otherwise go on writing to a closed view.
    this.#pages.stop();
    this.btn_buy.clearEff();
    this.spineComp.clearData();
    // The new pack counts as seen only now, so the next opening begins at the first page unless
    // another has come.
    TimeLimitedCtrl.gInst().cleanGift();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.timeLimited_update, this.#pages.draw, this.#pages);
  }
}
