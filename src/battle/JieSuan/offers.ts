/*
 * Chooses what to offer after a defeat. The rows are sorted by `wyid`, and each is put to the
 * check that `AVAILABLE` holds for its id; the first to pass is taken. Checks answer undefined
 * when the system behind them is absent, which counts as a no. Only an empty table yields no
 * offer.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { PrivilegeByType } from '@/core/mainline/MainLineGuajiVo';
import { TableUtil } from '@/core/utils/TableUtil';
import { findInstance } from '@/layer/classes';
import { TeQuanCtrl } from '@/player/TeQuan/TeQuanCtrl';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

type Offer = Row<'sbjs_123'>;

/** Whether an offer is still to be had; the system behind it may not exist. */
const AVAILABLE: Readonly<Record<number, (offer: Offer) => boolean | undefined>> = {
  [UIConstEnum.first_charge]: isFirstRechargeOpen,
  [UIConstEnum.daily_deals]: areDealsLeft,
  [UIConstEnum.teQuan]: () => !TeQuanCtrl.gInst().getTqIsEffect(PrivilegeByType.MainQuestAFKTimesPrivilege),
  // Compared with `false` because an absent system gives undefined; a plain negation would turn
  // that into an offer still to be had.
  [UIConstEnum.theme_purchase]: () => findInstance('ThemePurchaseCtrl')?.checkAllBuy() === false,
  [UIConstEnum.MeiZhouMeiYueXianGou]: () => findInstance('MeiZhouMeiReXiangouVo')?.checkAllBuy() === false,
};

const DEALS_A_DAY = 3;

/** The first offer that is still to be had, or the last one of all. */
export function offerAfterDefeat(): Offer | undefined {
  const offers = TableUtil.sortByMap(Object.values(Config.sbjs_123), [{ key: 'wyid', asc: false }]);
  // An id without a check never passes, so such an offer can appear only as the last of the sorted
  // rows.
  return offers.find((offer) => AVAILABLE[offer.id]?.(offer)) ?? offers.at(-1);
}

function isFirstRechargeOpen({ czid }: Offer): boolean | undefined {
  const [activity] = CustomActCtrl.gInst().getActVoBySysId(UIConstEnum.first_charge);
  const recharges = findInstance('FirstRechargeCtrl');
  return activity?.getIsOpen() && recharges && !recharges.rechargeIds.includes(czid);
}

function areDealsLeft(): boolean | undefined {
  const deals = findInstance('DailyDealsCtrl')?.actVo;
  // Two deals bought today still pass, three do not.
  return deals && deals.buyList.length < DEALS_A_DAY;
}
