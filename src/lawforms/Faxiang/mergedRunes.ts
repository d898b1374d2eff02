import { ItemVo } from '@/core/items/ItemVo';
import { Config } from '@/tables/Config';
import { BEST_QUALITY, ownedRunes } from './runes';

/** Merging everything stops at this star of the best quality. */
const MOST_STARS = 3;

/** What merging everything would add, kind by kind. */
export function mergedRunes(): ItemVo[] {
  const owned = new Map(ownedRunes().map(({ id = 0, count }) => [id, count]));
  const after = new Map(owned);
  // Each kind comes before the one that is made of it.
  for (const { id, quality, star, cost, xj } of Object.values(Config.fxdw_618)) {
    const isTop = quality > BEST_QUALITY || (quality === BEST_QUALITY && star >= MOST_STARS);
    const made = cost && !isTop ? Math.floor((after.get(id) ?? 0) / cost) : 0;
    if (!made) continue;
    after.set(id, (after.get(id) ?? 0) - made * cost);
    after.set(xj, (after.get(xj) ?? 0) + made);
  }
  return [...after].flatMap(([id, count]) => {
    const gained = count - (owned.get(id) ?? 0);
    return gained > 0 ? ItemVo.create(id, gained) : [];
  });
}
