import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ItemVo } from '@/core/items/ItemVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showTips } from '../common/tooltips';

/** To where the player gets more of a currency; of most, the tooltip tells where. */
export function goForMore(currency: number): void {
  if (currency === AttrNameConst.xian_yu) ViewMgr.open(UIConstEnum.recharge_main);
  else if (currency === AttrNameConst.ling_shi) ViewMgr.open(UIConstEnum.jbp);
  else showTips(ItemVo.create(currency));
}
