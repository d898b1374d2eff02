import { ItemVo } from '@/core/items/ItemVo';
import type { Of } from '@/protocol/message';
import type { ItemInfo, LossGeneralUidList } from './YiShou.messages';
import type { YiShouVo } from './YiShouVo';

/** A pet, or one unit of an item that stands in for it, chosen to pay a cost. */
export interface Material {
  readonly vo: YiShouVo | ItemVo;
  readonly index: number;
}

/** What is chosen for each entry of a cost list. */
export type Chosen = readonly (readonly Material[])[];

/** The ids of the pets, for each entry. */
export function petsOf(chosen: Chosen): Of<typeof LossGeneralUidList>[] {
  return chosen.map((entry) => ({
    guid: entry.flatMap(({ vo }) => (vo instanceof ItemVo ? [] : vo.id)),
  }));
}

export function itemsOf(chosen: Chosen): Of<typeof ItemInfo>[] {
  return chosen
    .flat()
    .flatMap(({ vo }) => (vo instanceof ItemVo ? { itemId: Number(vo.id), itemNum: vo.count } : []));
}
