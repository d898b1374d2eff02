/*
 * Pays for arena fights with a ticket item whose id and price come from the constants and whose
 * count is what the player owns. Buying opens the common shop popup first, and `CS_20207` is
 * handed to it as the confirm handler, bound to the controller.
 */
import { TeQuanType } from '@/core/enums/ComConst';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import { JADE } from '@/tables/GoodsList';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { TiandiBangCtrl } from './TiandiBangCtrl';

/** The ticket that pays a fight once the free ones are used up. */
export const ticketId = () => CommonUtils.getConstNum(Constant.Ticket);
export const ticketsLeft = () => CommonUtils.getItemCount(ticketId());

/** Asks how many to buy, unless today's are all bought. */
export function buyTickets(): void {
  const ctrl = TiandiBangCtrl.gInst();
  const { vipLevel = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const bonus = VipCtrl.gInst().getTqCfgByLvAndType(vipLevel, TeQuanType.tiandibang)?.jtsz ?? 0;
  // With a base of 5, a bonus of 2 and 4 already bought, 3 are left. A missing role counts as
  // level 0 and a missing privilege row as no bonus.
  const left = CommonUtils.getConstNum(Constant.TicketsADay) + bonus - ctrl.buyTimes;
  if (left <= 0) {
    ViewMgr.gInst().showTips('购买次数不足');
    return;
  }
  CommonUtils.shopBuy({
    vo: ItemVo.create(ticketId()),
    itemMaxCount: left,
    moneyId: JADE,
    labelCount: CommonUtils.getConstNum(Constant.TicketPrice),
    onOK: Handler.create(ctrl, ctrl.CS_20207),
  });
}
