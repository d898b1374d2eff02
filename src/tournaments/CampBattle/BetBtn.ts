/*
 * A button that shows the price of a bet, taken from an item's icon and count.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as CampBattle from './CampBattle.pkg';

/** Bets on a side; it says for how much. */
export class BetBtn extends component<typeof CampBattle.BetBtn, UIButton>('CampBattle', 'BetBtn', UIButton) {
  /**
   * Without a price the label is given undefined, and the icon its fallback text.
   */
  setPrice(price: AnyItem | undefined): void {
    CommonManager.setItemIconUrl(this.loader_res, price?.cfg?.icon ?? '');
    this.lab_price.text = price?.count;
  }
}
