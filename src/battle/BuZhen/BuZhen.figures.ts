/*
 * Gives each master's figure id the beast that draws it.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { MASTERS, masterFigure } from './masters';

provideFigures({
  beasts: Object.fromEntries(MASTERS.map(([, beast], index) => [masterFigure(index), beast])),
});
