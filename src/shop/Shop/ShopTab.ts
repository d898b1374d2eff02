/*
 * Draws the tab of one shop, a notice button whose title is the name from the shop's table row.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Shop from './Shop.pkg';

/** One shop of a kind. */
export class ShopTab extends component<typeof Shop.ShopTab, NoticeButton>('Shop', 'ShopTab', NoticeButton) {
  setData({ name }: Row<'fslx_214'>): void {
    this.title = name;
  }
}
