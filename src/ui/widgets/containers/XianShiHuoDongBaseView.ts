/*
 * Passes a fixed tab list, together with the caller's request, through `atRequestedTab` to the
 * tabbed base class, then lifts the frame and the currency bar over the content.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { atRequestedTab } from '../tabs/atRequestedTab';
import { TableComponent } from '../tabs/TableComponent';
import type * as UIPublic from '../UIPublic.pkg';

const TABS = [{ sysId: UIConstEnum.LeiJiChongZhi, BgName: '', redkey: ReddotEnum.LeiJiChongZhiRed }];

/** The limited activities, with the summed recharge as their only page. */
export class XianShiHuoDongBaseView extends component<typeof UIPublic.ActiveBaseView, TableComponent>(
  'UIPublic',
  'ActiveBaseView',
  TableComponent,
) {
  override open(data?: object): void {
    super.open(atRequestedTab(TABS, data));
    // Adding a child again moves it to the end. This must follow `super.open`, and the loop's
    // order leaves `topItem` uppermost.
    for (const above of [this.baseBg, this.topItem]) if (above) this.addChild(above);
  }
}
