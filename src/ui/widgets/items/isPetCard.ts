import { EFragmentType, EItemType } from '@/core/enums/BagConst';
import type { ItemVo } from '@/core/items/ItemVo';

/** Whether the item becomes a pet. */
export function isPetCard({ cfg }: ItemVo): boolean {
  return cfg?.leixing === EItemType.Fragment && cfg.leixing2 === EFragmentType.Card;
}
