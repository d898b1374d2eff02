import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import type { YiShouVo } from './YiShouVo';

interface Spirits {
  /** How far the spirits are refined. */
  readonly stageLevel: number;
  /** The spirit that a pet wears in a slot, or 0. */
  getYuanShenByIdAndPos(petId: number, slot: number): number;
  /** Some spirit could be worn by the pet, and isn't. */
  checkEquip(pet: YiShouVo): boolean;
}

/** What opens a slot. */
export enum SpiritSlot {
  Star = 1,
  Refining,
}

/** A slot of this kind is open and empty, and there is a spirit for it. */
export function hasSpiritFor(pet: YiShouVo, kind: SpiritSlot): boolean {
  const spirits = findInstance<Spirits>('YuanShenCtrl');
  if (!spirits) return false;
  const isEmpty = Object.values(Config.yscw_108).some(({ yswz, cwlx, xytj, lscs }) => {
    const isOpen = kind === SpiritSlot.Star ? pet.star >= xytj : spirits.stageLevel >= lscs;
    return cwlx === kind && isOpen && !spirits.getYuanShenByIdAndPos(pet.id, yswz);
  });
  return isEmpty && spirits.checkEquip(pet);
}
