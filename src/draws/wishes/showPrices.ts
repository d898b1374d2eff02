/*
 * Brings prices, free draws and notices from a WishDrawVo onto its page. Everything is read once,
 * so it has to be called again when any of these change.
 */
import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { WishDrawVo } from './WishDrawVo';

interface Page {
  readonly topItem: UITopItem;
  readonly c1: { selectedPage: string | null };
  readonly btn_fuhua1: ComBtn1;
  readonly btn_fuhua10: ComBtn0;
  readonly cost_1: CostLb;
  readonly cost_10: CostLb;
}

/** What a draw and ten of them cost now. */
export function showPrices(page: Page, sysId: UIConstEnum, draw: WishDrawVo): void {
  const [one] = CommonUtils.makeItemListArr(draw.priceOfOne);
  const [ten] = CommonUtils.makeItemListArr(draw.priceOfTen);
  // Without an item for either price nothing is touched, and the page keeps what it showed before.
  if (!one || !ten) return;
  page.topItem.setData(sysId, Number(one.id));
  page.cost_1.setData(one);
  page.cost_10.setData(ten);
  // These names must match the pages of c1 in the layout, which show either the free label or the
  // price.
  page.c1.selectedPage = draw.freeNum ? 'free' : 'priced';
  page.btn_fuhua1.checkNotice = draw.freeNum > 0;
  page.btn_fuhua10.checkNotice = draw.canPayTen;
}
