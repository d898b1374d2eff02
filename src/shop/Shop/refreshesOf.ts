import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { refreshLimits } from './refreshLimits';
import type { ShopData } from './Shop.messages';

interface Refreshes {
  readonly isFree: boolean;
  readonly left: number;
  readonly most: number;
}

/** How often the goods can still be refreshed: for free first, then paid. */
export function refreshesOf({ shopId, leftFreshCount, freshCount }: ShopData): Refreshes {
  const { free, paid } = refreshLimits(shopId);
  if (leftFreshCount > 0) return { isFree: true, left: leftFreshCount, most: CommonUtils.getConstNum(free) };
  const most = CommonUtils.getConstNum(paid);
  return { isFree: false, left: most - freshCount, most };
}
