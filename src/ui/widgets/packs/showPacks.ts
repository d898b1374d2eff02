/*
 * Fills a list with packs, handing each row its bought count.
 */
import type { UIList } from '@/layer/list/UIList';
import type { Pack } from '@/tables/Pack';
import type { PackManner, PackRow } from './PackRow';

/** Lists packs, those that are sold out at the end. */
export function showPacks(
  list: UIList<PackRow>,
  packs: readonly Pack[],
  boughtOf: (id: number) => number,
  take: (id: number) => void,
  manner?: PackManner,
): void {
  const isSoldOut = ({ id, xgcs }: Pack) => Number(boughtOf(id) >= xgcs);
  // Sorts a copy, as sort changes its array. Equal packs keep their given order.
  const sorted = [...packs].sort((a, b) => isSoldOut(a) - isSoldOut(b));
  list.show(sorted, (row, pack) => row.setData(pack, boughtOf(pack.id), take, manner));
}
