import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';

/** How talents are rolled anew: each mode has its price, and its odds. */
export enum Refining {
  Normal = 1,
  Advanced,
}

/** The constants that say what a refine costs, and how much more for each talent that is kept. */
const PRICES: Readonly<Record<number, readonly [price: number, surcharge: number]>> = {
  [Refining.Normal]: [214_901, 214_903],
  [Refining.Advanced]: [214_902, 214_904],
};

/** What a refine costs while so many talents are kept; nothing in a mode that doesn't exist. */
export function costOfRefining(mode: number, kept: number): AnyItem[] {
  const [price, surcharge] = PRICES[mode] ?? [0, 0];
  const extra = CommonUtils.getConstItems(surcharge);
  for (const item of extra) item.count *= kept;
  return CommonUtils.combinItemData(
    CommonUtils.getConstItems(price),
    extra.filter(({ count }) => count > 0),
  );
}
