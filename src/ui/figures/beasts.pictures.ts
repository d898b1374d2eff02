/*
 * Builds a picture table in which each listed beast has two entries, a close-up and a boxed set of
 * still parts.
 */
import type { PictureTable } from '@art/drawings';
import { headOf } from './beasts/headOf';
import { partsOf } from './beasts/partsOf';
import { allBeasts } from './figureTables';

const CARD = [222, 188] as const;

// Eager, so modules that register figures as they load have run before `allBeasts()` is read.
import.meta.glob('/src/**/*.figures.ts', { eager: true });

/** Heads for cells, and whole beasts for cards. */
export default {
  icon: Object.fromEntries(
    allBeasts().flatMap(([id, beast]) => [
      [`hero/${id}`, headOf(beast)],
      [`hero_card/${id}`, { box: CARD, parts: partsOf(beast) }],
    ]),
  ),
} satisfies PictureTable;
