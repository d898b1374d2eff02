/*
 * Lists the prizes of two tables, one for zones and one for players, a row for each band of
 * places. Both come from the config, so nothing is asked of the server.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** What the places of zones and of players bring. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu_reward, LayerType.tipsLayer)
export class WanJieBaZhuRewardView extends component<typeof WanJieBaZhu.WanJieBaZhuRewardView>(
  'WanJieBaZhu',
  'WanJieBaZhuRewardView',
) {
  open(): void {
    // Both lists are filled at once; the window starts at the first tab.
    this.tab.selectedIndex = 0;
    this.zoneList.show(Object.values(Config.wjbzqf_256), (row, band) => row.setData(band));
    this.playerList.show(Object.values(Config.wjbzgr_256), (row, band) => row.setData(band));
  }
}
