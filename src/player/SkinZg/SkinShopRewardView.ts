import type { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as SkinShop from './SkinShop.pkg';

const { skin_shop_reward } = UIConstEnum;

/** What comes with a skin. */
@OrvaneViewReg(skin_shop_reward, LayerType.tipsLayer)
export class SkinShopRewardView extends component<typeof SkinShop.SkinShopRewardView>(
  'SkinShop',
  'SkinShopRewardView',
) {
  override onConstruct(): void {
    this.okBtn.onClick(() => ViewMgr.close(skin_shop_reward));
  }

  open(items: readonly ItemVo[]): void {
    this.list.show(items, (cell, item) => cell.setData(item));
  }
}
