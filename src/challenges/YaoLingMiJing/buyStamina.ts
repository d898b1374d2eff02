/*
 * Opens the shared purchase dialog for stamina, paid in jade, and sends the confirmed count to the
 * server. The purchases left today decide whether the dialog opens at all and also cap the count;
 * at zero or below there is just a tip.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { JADE } from '@/tables/GoodsList';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { STAMINA } from './realms';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/** Asks how much to buy, unless today's is all bought. */
export function buyStamina(): void {
  const left = YaoLingMiJingVo.gInst().getRemainBuyTimes();
  if (left <= 0) {
    ViewMgr.gInst().showTips('没有体力');
    return;
  }
  // Read once, so that the price label and the sentence in the dialog agree.
  const price = CommonUtils.getConstNum(Constant.StaminaPrice);
  CommonUtils.shopBuy({
    vo: ItemVo.create(STAMINA),
    moneyId: JADE,
    labelCount: price,
    itemMaxCount: left,
    text: '',
    title: '购买次数',
    content: `可消耗[color=#0b6000]${price}[/color]仙玉购买1体力,最多可购买${left}次`,
    onOK: Handler.create(null, (count: number) => YaoLingMiJingCtrl.gInst().CS_24201(count)),
  });
}
