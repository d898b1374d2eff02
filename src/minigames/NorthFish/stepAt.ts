import type { Row } from '@/tables/Config';

/** The place of the step on which a creature of this growth stands; the last one when it is on none. */
export function stepAt(steps: readonly Row<'bmyyjd_264'>[], growth: number): number {
  const place = steps.findIndex(({ czz }, index) => {
    const next = steps[index + 1];
    return next !== undefined && czz <= growth && growth < next.czz;
  });
  return place < 0 ? steps.length - 1 : place;
}
