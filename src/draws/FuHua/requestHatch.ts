import { Handler } from '@/core/utils/Handler';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { hasRoomForPets } from '@/ui/widgets/tooltips/hasRoomForPets';
import { HatchPayment } from './FuHua.messages';
import { fuhuaCtrl } from './fuhuaCtrl';
import { costsOf, hatchPrice, takesOnlyEggs } from './hatchPrice';
import { IncubationType } from './IncubationType';

const WITH_COST = 3;

/**
 * Asks for so many hatches if the player has room for the pets and can pay; advanced ones cost jade only after a
 * question.
 */
export function requestHatch(type: IncubationType, count: number): void {
  if (!hasRoomForPets(count)) return;
  const { costType, costs } = hatchPrice(type, count);
  const hatch = () => fuhuaCtrl.gInst().sendFuhua({ type, count, costType });
  if (!costs.length) console.error('孵化没有配置消耗', type);
  else if (takesOnlyEggs(type) && !CommonUtils.checkCost(costs)) offerEggs(type, count);
  else if (!CommonUtils.checkCost(costs, true)) return;
  else if (type === IncubationType.Advanced && costType === HatchPayment.Currency)
    ask(costs, `进行${count}次孵化`, hatch);
  else hatch();
}

/** The eggs come into the bag: the next press hatches them. */
function offerEggs(type: IncubationType, count: number): void {
  const costs = costsOf(rowIn(Config.fuhua_211, type).dan_huobi, count);
  ask(costs, `购买${count}个异兽蛋`, () => fuhuaCtrl.gInst().goumaiYishoudan(count));
}

function ask(costArr: readonly AnyItem[], purpose: string, onOK: () => void): void {
  const [price] = costArr;
  CommonUtils.openComAlert({
    text: `是否使用${price?.count}${price?.cfg?.name}${purpose}`,
    contentCtrlIndex: WITH_COST,
    costArr,
    onOK: Handler.create(null, onOK),
  });
}
