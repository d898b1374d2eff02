import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';

interface Prize {
  /** 0 once all of today's boxes are reached. */
  readonly missing: number;
  readonly items: readonly AnyItem[];
}

/** The next of today's boxes, or all of them together when there is none. */
export function nextPrize(points: number): Prize {
  const boxes = Object.values(Config.sljf_618);
  const next = boxes.find(({ fs }) => fs > points);
  if (next) return { missing: next.fs - points, items: CommonUtils.makeItemListArr(next.jl) };
  const all = CommonUtils.makeItemListArr(boxes.flatMap(({ jl }) => jl));
  return { missing: 0, items: CommonUtils.combinItemData(all) };
}
