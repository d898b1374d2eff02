import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishCtrl } from './NorthFishCtrl';

/** What a step of growth brings. */
export class NorthFishFeedRewardItem extends component<typeof NorthFish.NorthFishFeedRewardItem>(
  'NorthFish',
  'NorthFishFeedRewardItem',
) {
  #step = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => NorthFishCtrl.gInst().CS_23879(this.#step));
    this.btn_weiwanchen.onClick(() => ViewMgr.close(UIConstEnum.north_fish_stage_reward));
  }

  setData({ ID, bpwb, reward }: Row<'bmyyjd_264'>, state: PrizeState): void {
    this.#step = ID;
    this.txt_desc.text = bpwb || '配置有问题';
    this.c1.selectedIndex = state;
    this.btn_lingqu.checkNotice = true;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
