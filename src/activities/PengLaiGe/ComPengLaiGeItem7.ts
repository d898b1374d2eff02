/*
 * Shows an offer with its first reward item, price and count of exchanges, and sends the offer's
 * ID when the price button is tapped.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';

const SPENT = '#FF2727';

/** An offer of the exchange. */
export class ComPengLaiGeItem7 extends component<typeof PengLaiGe.ComPengLaiGeItem7>(
  'PengLaiGe',
  'ComPengLaiGeItem7',
) {
  setData({ ID, reward, cost, dhsx }: Row<'plgdh_263'>, taken: number): void {
    // An empty reward leaves the item undefined, which the optional reads below allow for.
    const [item] = CommonUtils.makeItemListArr(reward);
    this.com_reward.setData(item);
    this.txt_name.text = item?.cfg?.name;
    this.txt_name.color = ColorUtil.ofQuality(item?.quality);
    this.txt_limit.text = `(限兑${taken}/${dhsx}次)`;
    // With a limit of 3, taking 2 keeps the normal colour and the third turns it to SPENT.
    this.txt_limit.color = taken >= dhsx ? SPENT : ColorUtil.GREED;
    this.btn_cost.setCost(cost);
    this.btn_cost.onClick(() => PengLaiGeCtrl.gInst().CG_31861(ID));
  }
}
