import { Handler } from '@/core/utils/Handler';
import { Config } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { DailyTrialCtrl } from './DailyTrialCtrl';

/** Sweeps every line as often as the day still allows: at once while that is free, else for a price. */
export function sweepAll(): void {
  const store = DailyTrialCtrl.gInst();
  const cleared = [...store.trialMap.values()].filter(({ level }) => level > 0);
  if (!store.trialMap.get(store.curType)?.level) ViewMgr.gInst().showTips('请通关试炼后扫荡');
  else if (cleared.some(({ residueFreeNum }) => residueFreeNum > 0)) store.CS_30411();
  else askToPay(cleared.flatMap(({ useBuyNum, residueBuyNum }) => pricesFrom(useBuyNum + 1, residueBuyNum)));
}

/** Of so many paid sweeps, from the n-th of the day on. */
function pricesFrom(first: number, count: number) {
  const rows = Object.values(Config.mrgmxh_113).filter(({ id }) => id >= first && id < first + count);
  return rows.flatMap(({ cost }) => CommonUtils.makeItemListArr(cost));
}

function askToPay(prices: ReturnType<typeof pricesFrom>): void {
  const [price] = CommonUtils.combinItemData(prices);
  if (!price) {
    ViewMgr.gInst().showTips('暂无扫荡次数');
    return;
  }
  const amount = HtmlUtil.font(`${price.count}个${price.cfg?.name}`, ColorUtil.ofQuality(price.quality));
  CommonUtils.openComAlert({
    text: `是否花费${amount}一键扫荡？`,
    onOK: Handler.create(null, () => {
      if (CommonUtils.checkCost(price, true)) DailyTrialCtrl.gInst().CS_30411();
    }),
  });
}
