import type { PictureTable } from '@art/drawings';
import { headOf } from './beasts/headOf';
import { allBeasts } from './figureTables';

import.meta.glob('/src/**/*.figures.ts', { eager: true });

/** Heads for cells. */
export default {
  icon: Object.fromEntries(allBeasts().map(([id, beast]) => [`hero/${id}`, headOf(beast)])),
} satisfies PictureTable;
