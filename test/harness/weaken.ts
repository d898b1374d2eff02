import type { Player } from '@zone/Player';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { ATTACK, LIFE } from '@/tables/basicAttributes';

/** His pets can't hurt anybody, until the function this returns gives them their strength back. */
export function weaken(player: Player): () => void {
  const strength = [...petsOf(player).values()].map((pet) => ({ pet, attrList: pet.attrList }));
  for (const { pet } of strength) pet.attrList = [LIFE, ATTACK].map((attrKey) => ({ attrKey, attrValue: 1 }));
  return () => {
    for (const { pet, attrList } of strength) pet.attrList = attrList;
  };
}
