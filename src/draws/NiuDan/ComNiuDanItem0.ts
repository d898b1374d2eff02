/*
 * Shows one pack and asks to buy it when tapped. The click handler is attached once, at
 * construction, and reads the product number at the moment of the tap. A cell that is filled again
 * with another row therefore buys the new pack, with no second listener.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as NiuDan from './NiuDan.pkg';

/** A pack of vouchers, as many as it costs yuan. */
export class ComNiuDanItem0 extends component<typeof NiuDan.ComNiuDanItem0>('NiuDan', 'ComNiuDanItem0') {
  #product = 0;

  override onConstruct(): void {
    this.img_touch.onClick(() => RoleCtrl.gInst().CS_135(this.#product));
  }

  setData({ sp }: Row<'xynddjq_626'>): void {
    const price = CommonUtils.getPrice(sp);
    this.#product = sp;
    this.txt_name.text = rowIn(Config.chongzhi_602, sp).name;
    this.img_touch.title = `${price}元`;
    this.txt_limit.text = `购买获得${price}张`;
    CommonManager.setNiuDan(this.loader_res, `nd_daijinquan_${price}`);
  }
}
