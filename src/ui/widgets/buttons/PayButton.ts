import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { UIText } from '@/layer/text/UIText';
import { getPrice, getVipExp } from '../common/products';
import { NoticeButton } from './NoticeButton';

/** Buys something for money. */
export class PayButton extends NoticeButton {
  /** Where the button tells of the VIP experience that comes with it. */
  vipLb?: UIText;
  #chargeId = 0;

  override onConstruct(): void {
    this.onClick(() => RoleCtrl.gInst().CS_135(this.#chargeId));
  }

  /** A product by its row in `chongzhi_602`, and what stands behind its price. */
  setProduct(chargeId: number, ending = '元'): void {
    this.#chargeId = chargeId;
    this.title = `${getPrice(chargeId)}${ending}`;
    if (this.vipLb) this.vipLb.text = `+${getVipExp(chargeId)}`;
  }
}
