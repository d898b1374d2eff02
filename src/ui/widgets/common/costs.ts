import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import type { GoodsList } from '@/tables/GoodsList';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { type AnyItem, makeItemListArr, makeItemVo } from './itemLists';
import { showTips } from './tooltips';

/** Currencies of the role have smaller ids; everything else is counted in the bag. */
const FIRST_BAG_ID = 100;
const ENOUGH = '#fff38b';
const SHORT = '#ff1c11';

export function getItemCount(id: number): number {
  if (id < FIRST_BAG_ID) return RoleCtrl.gInst().getMoneyNum(id);
  return findInstance('BagCtrl')?.getItemCount(id) ?? 0;
}

/** "12/20" on a cell: what the player holds, in colour by whether it is enough, and what is needed. */
export function heldOfNeeded(held: number, needed: number, short = SHORT): string {
  const [owned = '', price] = [held, needed].map((count) => StringUtil.convertNumber(count, 0));
  return `${HtmlUtil.color(owned, held >= needed ? ENOUGH : short)}/${price}`;
}

/** Whether the player can pay; on request the tooltip of the first thing missing opens. */
export function checkCost(costs: AnyItem | readonly AnyItem[], showsMissing = false): boolean {
  const missing = [costs].flat().find((cost) => getItemCount(Number(cost.id)) < cost.count);
  if (missing && showsMissing) showTips(makeItemVo(missing.gType, Number(missing.id), 1));
  return !missing;
}

/** The same for the price in a row of a table; what has no row can't be paid. */
export function canPay(cost: GoodsList | undefined, showsMissing = false): boolean {
  return !!cost && checkCost(makeItemListArr(cost), showsMissing);
}
