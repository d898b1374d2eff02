/*
 * Opens the shared purchase dialog for tickets, limited to what may still be bought today, and
 * leaves the request itself to the controller.
 */
import { Handler } from '@/core/utils/Handler';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** Asks how many to buy, unless today's are all bought. */
export function buyTickets(): void {
  const [vo] = CommonUtils.getConstItems(Constant.Ticket);
  // The second number of the price entry is skipped. If the constant has no entry, both values
  // become 0.
  const [moneyId = 0, , labelCount = 0] = CommonUtils.getConstCfg(Constant.TicketPrice)?.other[0] ?? [];
  const left = DianFengDuiJueVo.gInst().getBuyNum();
  // A missing ticket item ends with the same tip as a used-up allowance.
  if (!vo || left <= 0) {
    ViewMgr.gInst().showTips('今日购买次数已用完');
    return;
  }
  const ctrl = DianFengDuiJueCtrl.gInst();
  CommonUtils.shopBuy({
    vo,
    itemMaxCount: left,
    text: `本日最大可购买${left}次`,
    moneyId,
    labelCount,
    showHave: true,
    title: '购买',
    onOK: Handler.create(ctrl, ctrl.CG31761),
  });
}
