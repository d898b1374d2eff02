import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { HatchPayment } from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { HatchCost, IncubationType } from './IncubationType';

interface HatchPrice {
  readonly costType: HatchPayment;
  /** Empty for what can't be hatched. */
  readonly costs: readonly AnyItem[];
}

/** A price list for so many hatches. */
export function costsOf(list: GoodsList, count = 1): AnyItem[] {
  return CommonUtils.makeItemListArr(list.map(([type, id, each]) => [type, id, each * count] as const));
}

/** What so many hatches are paid with: eggs as long as the player has enough, else the currency. */
export function hatchPrice(type: IncubationType, count: number): HatchPrice {
  const [kind, currency, eggs] = fuhuaVo.gInst().getCostInfo(type) ?? [HatchCost.Currency, [], []];
  const inEggs = { costType: HatchPayment.Eggs, costs: costsOf(eggs, count) };
  const inCurrency = { costType: HatchPayment.Currency, costs: costsOf(currency, count) };
  if (kind !== HatchCost.EggsFirst) return kind === HatchCost.Eggs ? inEggs : inCurrency;
  return takesOnlyEggs(type) || CommonUtils.checkCost(inEggs.costs) ? inEggs : inCurrency;
}

/** One platform sells the eggs of the advanced kind instead of the hatching. */
export function takesOnlyEggs(type: IncubationType): boolean {
  return type === IncubationType.Advanced && fuhuaVo.gInst().isQudao();
}
