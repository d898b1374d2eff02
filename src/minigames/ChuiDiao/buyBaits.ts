/*
 * Offers baits for sale up to what is left of the day's allowance.
 */
import { Handler } from '@/core/utils/Handler';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { Constant } from './constants';

/** So many baits can be bought a day. */
export function buyBaits(): void {
  const store = ChuiDiaoCtrl.gInst();
  const [price] = CommonUtils.getConstItems(Constant.BaitPrice);
  // With 20 a day and 5 bought, 15 are left. Missing data counts as none bought.
  const left = CommonUtils.getConstNum(Constant.BaitsADay) - (store.chuidiaoData?.lureBuyNum ?? 0);
  if (!price) return;
  CommonUtils.shopBuy({
    vo: CommonUtils.makeItemVo(1, store.itemId, 1),
    itemMaxCount: left,
    text: `本日最大可购买${left}次`,
    moneyId: Number(price.id),
    labelCount: price.count,
    showHave: true,
    title: '购买',
    onOK: Handler.create(null, (count: number) => {
      // A confirmed count of zero buys nothing.
      if (count > 0) store.CS_23105(count);
    }),
  });
}
