import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import type { AnyItem } from '../common/itemLists';
import type { ShownPet } from '../pets/ShownPet';

/** A pet among items. */
export interface Pet extends ShownPet {
  readonly count: number;
}

/** What players receive or choose from. */
export type Gain = AnyItem | Pet;

export function isItem(gain: Gain | undefined): gain is AnyItem {
  return gain instanceof ItemVo || gain instanceof EquipVo;
}
