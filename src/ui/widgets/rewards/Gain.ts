/*
 * Tells items and equipment from pets at run time.
 */
import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { AnyItem } from '../common/itemLists';

/** What players receive or choose from. */
export type Gain = AnyItem | YiShouVo;

/**
 * Undefined gives false too, so false alone doesn't mean a pet.
 */
export function isItem(gain: Gain | undefined): gain is AnyItem {
  return gain instanceof ItemVo || gain instanceof EquipVo;
}
