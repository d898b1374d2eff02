import { ItemVo } from '@/core/items/ItemVo';
import { unitsOf } from '@/core/items/unitsOf';
import type { Material } from '../Material';
import { petsFor, standInsFor } from '../materials';
import { PetCost } from '../PetCost';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';

/** An entry of what a star costs: pets, or an item whose type is counted from 100 on. */
export type CostEntry = readonly [kind: number, star: number, count: number];

/**
 * What the player can choose for an entry, with what he has chosen for it already; units of items first. What another
 * entry has is left out.
 */
export function offerFor(
  pet: YiShouVo,
  [kind, star]: CostEntry,
  entry: number,
  own: readonly Material[],
): Material[] {
  const elsewhere = chosenElsewhere(entry);
  const units = standInsFor(pet, kind, star).flatMap((stack) => unitsIn(stack, own, elsewhere));
  const pets = petsFor(pet, kind, star).filter((other) => !elsewhere.includes(other));
  return [...units, ...pets.sort((a, b) => a.cfgMaxStar - b.cfgMaxStar || b.id - a.id)];
}

/** Units that are chosen already stay what they are. */
function unitsIn(stack: ItemVo, own: readonly Material[], elsewhere: readonly Material[]): ItemVo[] {
  const isUnit = (one: Material): one is ItemVo => one instanceof ItemVo && one.id === stack.id;
  const chosen = own.filter(isUnit);
  const free = stack.count - elsewhere.filter(isUnit).length - chosen.length;
  return [...chosen, ...unitsOf(Number(stack.id), free)];
}

/** For copies of the pet itself the choice is made at first: those that nobody would miss. */
export function chosenFor(pet: YiShouVo, [kind, star, count]: CostEntry, entry: number): readonly Material[] {
  const { costData } = YiShouCtrl.gInst();
  if (kind !== PetCost.SameKind) return costData[entry] ?? [];
  const elsewhere = chosenElsewhere(entry);
  const free = petsFor(pet, kind, star).filter(
    (other) => !other.lock_status && !other.pos && !other.lianjieId && !elsewhere.includes(other),
  );
  if (free.length) costData[entry] ??= free.slice(0, count);
  return costData[entry] ?? [];
}

/** What is gone is chosen no more. Where nothing is left of it, the choice begins anew. */
export function keepChosen(): void {
  const store = YiShouCtrl.gInst();
  const former = store.costData;
  store.costData = [];
  former.forEach((chosen, entry) => {
    const left = chosen.filter((one) => one instanceof ItemVo || store.getVo(one.id));
    // The player may have taken everything out himself.
    if (left.length || !chosen.length) store.costData[entry] = left;
  });
}

/** What one entry takes leaves all others. */
export function choose(entry: number, materials: Material[]): void {
  const { costData } = YiShouCtrl.gInst();
  for (const [other, chosen] of costData.entries())
    if (chosen) costData[other] = chosen.filter((one) => !materials.includes(one));
  costData[entry] = materials;
}

function chosenElsewhere(entry: number): Material[] {
  return YiShouCtrl.gInst()
    .costData.filter((_, other) => other !== entry)
    .flat();
}
