import { ItemVo } from '@/core/items/ItemVo';
import type { Of } from '@/protocol/message';
import type { ItemInfo, LossGeneralUidList } from './YiShou.messages';
import type { YiShouVo } from './YiShouVo';

/** A pet, or one unit of an item that stands in for it, chosen to pay a cost. */
export type Material = YiShouVo | ItemVo;

/** What is chosen for each entry of a cost list. */
export type Chosen = readonly (readonly Material[])[];

/** The ids of the pets, for each entry. */
export function petsOf(chosen: Chosen): Of<typeof LossGeneralUidList>[] {
  return chosen.map((entry) => ({ guid: entry.flatMap((one) => (one instanceof ItemVo ? [] : one.id)) }));
}

export function itemsOf(chosen: Chosen): Of<typeof ItemInfo>[] {
  return chosen
    .flat()
    .flatMap((one) => (one instanceof ItemVo ? { itemId: Number(one.id), itemNum: one.count } : []));
}
