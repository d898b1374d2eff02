/*
 * Turns stacks into single units for choosing, and chosen units back into stacks, sums and records
 * for a request.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { unitsOf } from '@/core/items/unitsOf';
import { ItemStruct } from '@/protocol/ItemStruct';
import { ITEM } from '@/tables/GoodsList';

/** Stacks one by one, to be chosen singly. */
export function singly(stacks: readonly ItemVo[]): ItemVo[] {
  return stacks.flatMap(({ id = 0, count }) => unitsOf(id, count));
}

/** Chosen units, as stacks again. */
export function stacked(units: readonly ItemVo[]): ItemVo[] {
  const ids = units.map(({ id = 0 }) => id);
  // Counts entries and not their count, so it expects single units: ids 7, 9, 7 become two of 7
  // and one of 9, in order of first appearance.
  return [...new Set(ids)].map((id) => ItemVo.create(id, ids.filter((other) => other === id).length));
}

/**
 * A missing list sums to 0, like an empty one.
 */
export function sumOf(stacks: readonly ItemVo[] = []): number {
  return stacks.reduce((sum, { count }) => sum + count, 0);
}

export function asRecord({ id = 0, count }: ItemVo): ItemStruct {
  return ItemStruct.create({ type: ITEM, configId: id, num: count });
}
