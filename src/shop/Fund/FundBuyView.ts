import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Fund from './Fund.pkg';
import type { FundOffer } from './FundOffer';

/** Tells what a fund brings, and sells it. */
@OrvaneViewReg(UIConstEnum.fund_Buy, LayerType.tipsLayer)
export class FundBuyView extends component<typeof Fund.FundBuyView>('Fund', 'FundBuyView') {
  #product = 0;

  override onConstruct(): void {
    this.buyBtn.onClick(() => {
      RoleCtrl.gInst().CS_135(this.#product);
      ViewMgr.close(UIConstEnum.fund_Buy);
    });
  }

  open({ name, reward1, reward2, chargeId }: FundOffer): void {
    this.#product = chargeId;
    this.nameLb.text = name;
    this.list1.show(reward1, (cell, item) => cell.setData(item));
    this.list2.show(reward2, (cell, item) => cell.setData(item));
    this.laterLb.visible = !reward1.length;
    this.buyBtn.title = `${CommonUtils.getPrice(chargeId)}元购买`;
  }
}
