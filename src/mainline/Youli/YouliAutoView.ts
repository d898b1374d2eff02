/*
 * Lets the player tick the qualities of jobs for which pets leave without being sent. The ticks
 * live in the store's checkArrAuto, so a tap takes effect there at once, and they are saved when
 * the view closes.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { saveQualities } from './automaticJobs';
import type * as Youli from './Youli.pkg';
import type { YouliAutoItem } from './YouliAutoItem';
import { YouliCtrl } from './YouliCtrl';

/**
 * The first row stands for this quality and each further row for one less, so row 2 is quality 4.
 * Drawing and tapping must count the same way.
 */
const BEST = 6;

/** Chooses the jobs for which pets leave by themselves. */
@OrvaneViewReg(UIConstEnum.youli_auto, LayerType.tipsLayer)
export class YouliAutoView extends component<typeof Youli.YouliAutoView>('Youli', 'YouliAutoView') {
  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#toggle, this);
  }

  open(): void {
    this.#draw();
  }

  close(): void {
    saveQualities(YouliCtrl.gInst().checkArrAuto);
  }

  #draw(): void {
    const { checkArrAuto } = YouliCtrl.gInst();
    this.list.children.forEach((item, index) => {
      const quality = BEST - index;
      (item as YouliAutoItem).setData(quality, checkArrAuto.includes(quality));
    });
  }

  #toggle(item: YouliAutoItem): void {
    const store = YouliCtrl.gInst();
    const quality = BEST - this.list.indexOf(item);
    // Builds a new array each time instead of changing the one in the store.
    store.checkArrAuto = store.checkArrAuto.includes(quality)
      ? store.checkArrAuto.filter((one) => one !== quality)
      : [...store.checkArrAuto, quality];
    this.#draw();
  }
}
