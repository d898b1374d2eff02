/*
 * Draws one stack of runes for merging, with a mark if it is chosen.
 */
import type { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Faxiang from './Faxiang.pkg';
import { BEST_QUALITY, canMerge } from './runes';

/** A stack of runes to make better ones of. */
export class RuneCell extends component<typeof Faxiang.RuneCell, UIButton>('Faxiang', 'RuneCell', UIButton) {
  setData(rune: ItemVo, isChosen: boolean): void {
    this.grid.setData(rune);
    this.chosen.visible = isChosen;
    // The best quality has nothing above it, so it gets no dot and canMerge is not even asked.
    this.redImg.visible = rune.quality !== BEST_QUALITY && canMerge(rune);
  }
}
