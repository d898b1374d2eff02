import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { UIText } from '@/layer/text/UIText';
import { Config } from '@/tables/Config';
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
    const { price, vip } = Config.chongzhi_602[chargeId];
    this.title = `${price}${ending}`;
    if (this.vipLb) this.vipLb.text = `+${vip[0]?.[2] ?? 0}`;
  }
}
