import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import type { YiShouVo } from './YiShouVo';

const FIRST_STAR_WITH_SPIRITS = 6;

/** What opens a slot. */
export enum SpiritSlot {
  Star = 1,
  Refining,
}

/** Younger pets have no page for them, unless they still wear some from before they began anew. */
export function hasSpiritPage({ id, star }: YiShouVo): boolean {
  return star >= FIRST_STAR_WITH_SPIRITS || Boolean(findInstance('YuanShenCtrl')?.ysMap.get(id)?.size);
}

/** A slot of this kind is open and empty, and there is a spirit for it. */
export function hasSpiritFor(pet: YiShouVo, kind: SpiritSlot): boolean {
  const spirits = findInstance('YuanShenCtrl');
  if (!spirits) return false;
  const isEmpty = Object.values(Config.yscw_108).some(({ yswz, cwlx, xytj, lscs }) => {
    const isOpen = kind === SpiritSlot.Star ? pet.star >= xytj : spirits.stageLevel >= lscs;
    return cwlx === kind && isOpen && !spirits.getYuanShenByIdAndPos(pet.id, yswz);
  });
  return isEmpty && spirits.checkEquip(pet);
}
