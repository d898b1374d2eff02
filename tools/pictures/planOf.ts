/*
 * Turns a packed sheet into what drawing needs: each drawing becomes its finished vector, while
 * places, scale and quality pass through.
 */
import type { SheetPlan } from './drawSheet';
import type { Sheet } from './packSheets';
import { vectorOf } from './vectorOf';

/** All that drawing a sheet takes. */
export function planOf({ places, scale, quality }: Sheet): SheetPlan {
  const vectors = places.map(({ drawing, x, y, width, height }) => {
    return { vector: vectorOf(drawing), x, y, width, height };
  });
  return { scale, quality, places: vectors };
}
