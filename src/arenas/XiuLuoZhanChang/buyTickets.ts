/*
 * Opens the purchase dialog for arena tickets, limited to what is left of the day's allowance, and
 * sends the order through the controller once the player agrees.
 */
import { Handler } from '@/core/utils/Handler';
import { JADE } from '@/tables/GoodsList';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/**
 * Before the arena's state has arrived the number bought counts as 0, so the whole allowance seems
 * to be left.
 */
const purchasesLeft = () =>
  CommonUtils.getConstNum(Constant.TicketsADay) - XiuLuoZhanChangVo.gInst().getBuyNum();

/** Whether tickets can still be bought today. */
export const hasPurchases = () => purchasesLeft() > 0;

/** Asks how many to buy, unless today's are all bought. */
export function buyTickets(): void {
  const [vo] = CommonUtils.getConstItems(Constant.Ticket);
  const left = purchasesLeft();
  if (!vo || left <= 0) {
    ViewMgr.gInst().showTips('已达到今日购买上限');
    return;
  }
  // The method is handed over apart from its object, so the handler gets the controller as well to
  // call it on.
  const ctrl = XiuLuoZhanChangCtrl.gInst();
  CommonUtils.shopBuy({
    vo,
    itemMaxCount: left,
    text: `本日最大可购买${left}次`,
    moneyId: JADE,
    labelCount: CommonUtils.getConstNum(Constant.TicketPrice),
    showHave: true,
    title: '购买',
    onOK: Handler.create(ctrl, ctrl.CG31753),
  });
}
