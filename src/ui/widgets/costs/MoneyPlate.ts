import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { goForMore } from '../topbar/goForMore';
import { CostLabel } from './CostLabel';

const HELD = '{0}';

/** How much the player has of a currency that counts in this place. A tap leads to more of it. */
export class MoneyPlate extends component<typeof Common.MoneyPlate, CostLabel>(
  'Common',
  'MoneyPlate',
  CostLabel,
) {
  override onConstruct(): void {
    this.onClick(() => goForMore(Number(this.vo?.id)));
  }

  showMoney(id: number): void {
    this.setData(ItemVo.create(id), HELD, true);
  }
}
