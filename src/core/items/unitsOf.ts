import { ItemVo } from './ItemVo';

/** Nobody looks through more of them, nor gives more at once. */
const MOST = 999;

/** So many of an item, to be chosen singly. */
export function unitsOf(item: number, count: number): ItemVo[] {
  return Array.from({ length: Math.min(count, MOST) }, () => ItemVo.create(item));
}
