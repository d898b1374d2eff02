import { item_type } from '@/core/enums/ComConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { Config } from '@/tables/Config';
import { RUNE } from './lawForms';

export const BEST_QUALITY = 7;

/** The runes in the bag. */
export function ownedRunes(): ItemVo[] {
  return BagCtrl.gInst().findGoodsTypeAndColor(item_type.cost, RUNE);
}

/** Whether there are enough for one of the next kind. */
export function canMerge({ id = 0, count }: ItemVo): boolean {
  const needed = Config.fxdw_618[id]?.cost ?? 0;
  return needed > 0 && count >= needed;
}
