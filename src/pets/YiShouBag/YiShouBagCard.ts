/*
 * Shows one pet with its worn skin and its dot, and lets the first cards of a newly opened bag
 * appear one after another.
 */
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '../YiShou/YiShouVo';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import type * as YiShouBag from './YiShouBag.pkg';

const MOST_ENTRANCES = 20;
const SECONDS_BETWEEN = 0.02;

/** One of the player's pets. */
export class YiShouBagCard extends component<typeof YiShouBag.YiShouBagCard>('YiShouBag', 'YiShouBagCard') {
  setData(vo: YiShouVo, index: number, enters: boolean): void {
    // Levelling lights the dot only for a pet in the formation, while a skin does so for any pet.
    this.card.redImg.visible = (vo.pos > 0 && vo.checkRed()) || vo.checkSkin();
    this.card.setData(vo, YiShouSkinCtrl.gInst().getWearSkinId(vo.base_id), true);
    // A card may be refilled in the middle of its entrance. Without the stop and the two resets it
    // could stay half faded or shrunken.
    this.t0.stop();
    this.alpha = 1;
    this.setScale(1, 1);
    // Card 0 starts at once and card 19, the last to enter, after 0.38 seconds; later ones simply
    // stand there.
    if (enters && index < MOST_ENTRANCES) this.t0.play(null, SECONDS_BETWEEN * index);
  }
}
