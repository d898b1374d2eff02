/*
 * Fills one product of the jade page and buys it when tapped. The view hands over a row through
 * `setData`, which also keeps the id that the tap sends.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Recharge from './Recharge.pkg';

/** Jade for money. A tap anywhere on it buys. */
export class RechargeItem extends component<typeof Recharge.RechargeItem, UIButton>(
  'Recharge',
  'RechargeItem',
  UIButton,
) {
  #id = 0;

  /**
   * The id is read at the time of the tap. The list is virtual and may give this item another row,
   * and the tap then buys what is shown now.
   */
  override onConstruct(): void {
    this.onClick(() => RoleCtrl.gInst().CS_135(this.#id));
  }

  setData({ id, name, gold, gift }: Row<'chongzhi_602'>, index: number): void {
    this.#id = id;
    // A product without an entry counts as never bought.
    const isFirst = !RoleCtrl.gInst().rechargeData[id];
    this.nameLb.text = name;
    this.buyBt.setProduct(id);
    this.img_sc.visible = isFirst;
    this.gain.giftLb.visible = !isFirst;
    this.gain.goldLb.text = isFirst ? `+${gold}` : gift;
    CommonManager.setItemIconUrl(this.gain.goldIcon, AttrNameConst.xian_yu);
    // Two products share a heap.
    CommonManager.setFirstChargeUrl(this.heap, `xianyu_${1 + Math.floor(index / 2)}`);
  }
}
