import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';

export function allRings(): Row<'xyyjxz_270'>[] {
  return Object.values(Config.xyyjxz_270);
}

/** The item that a ring is, which is also its price. */
export function itemOfRing(ring: number): AnyItem | undefined {
  return CommonUtils.makeItemListArr(Config.xyyjxz_270[ring]?.cost ?? [])[0];
}

/** Whether the player has that ring to give; the tooltip says where it is to be had. */
export function canGive(ring: number): boolean {
  const item = itemOfRing(ring);
  return item !== undefined && CommonUtils.checkCost(item, true);
}
