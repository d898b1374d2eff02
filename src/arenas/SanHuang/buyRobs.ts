/*
 * Sells further attempts to rob, up to a limit. The number left caps the purchase dialog and also
 * decides whether it opens.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { SanHuangCtrl } from './SanHuangCtrl';

/** How often attempts to rob can still be bought. */
export function purchasesLeft(): number {
  // With a limit of 10 and 3 bought, 7 are left.
  return CommonUtils.getConstNum(Constant.MostRobsBought) - SanHuangCtrl.gInst().sanhuangData.hasBuyNum;
}

/** Asks how many to buy. */
export function buyRobs(): void {
  const left = purchasesLeft();
  const [price] = CommonUtils.getConstItems(Constant.RobPrice);
  // A missing price ends like a used-up limit, since the dialog needs its item and count.
  if (left <= 0 || !price) {
    ViewMgr.gInst().showTips('购买次数不足');
    return;
  }
  const ctrl = SanHuangCtrl.gInst();
  const moneyId = Number(price.id);
  CommonUtils.shopBuy({
    vo: ItemVo.create(moneyId),
    itemMaxCount: left,
    moneyId,
    labelCount: price.count,
    title: '购买次数',
    content: `可消耗[color=#0b6000]${price.count}[/color]仙玉购买1次掠夺次数,最多可购买${left}次`,
    onOK: Handler.create(ctrl, ctrl.CS_10261),
  });
}
