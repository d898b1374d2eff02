/*
 * Shows the goods a sweep brings, taken from the constant `SweepReward`, and sends the request for
 * it when the button is tapped.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** Asks before the whole run is cleared at once. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_saodang, LayerType.tipsLayer)
export class ZhuXianJianSaoDangView extends component<typeof ZhuXianJianZhen.ZhuXianJianSaoDangView>(
  'ZhuXianJianZhen',
  'ZhuXianJianSaoDangView',
) {
  override onConstruct(): void {
    // Bound on construction and not in `open`, so opening again adds no second handler. The window
    // closes right after sending, without waiting for the answer.
    this.comfriBtn.onClick(() => {
      ZhuXianJianZhenCtrl.gInst().CS_31011();
      ViewMgr.close(UIConstEnum.zhuxianjian_saodang);
    });
  }

  open(): void {
    this.list.show(CommonUtils.getConstItems(Constant.SweepReward), (cell, item) => cell.setData(item));
  }
}
