/*
 * Registers one player figure for each row of STAGES, under consecutive ids from FIRST_FIGURE, so
 * the third row gets FIRST_FIGURE + 2. The rank table reaches them by the same sum.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import type { Person } from '@/ui/figures/people';
import { FIRST_FIGURE } from './ranks';

/** Always the same face, in ever grander robes. */
const STAGES: readonly (readonly [robe: Person, weapon: Person, aura: Person])[] = [
  ['yunhe', 'yunhe', 'yunhe'],
  ['mochen', 'mochen', 'qingluan'],
  ['taibai', 'taibai', 'taibai'],
  ['chixiao', 'chixiao', 'chixiao'],
];

provideFigures({
  people: Object.fromEntries(
    STAGES.map(([robe, weapon, aura], stage) => [
      FIRST_FIGURE + stage,
      { hair: 'yunhe', face: 'yunhe', robe, sash: robe, weapon, aura },
    ]),
  ),
});
