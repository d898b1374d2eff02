/*
 * Draws auras, battlefields and masters' heads from the lists that the tables use, so a new entry
 * there gets its key here.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { AURAS } from './BuZhen.tables';
import { MASTERS, masterFigure } from './masters';
import { SCENES } from './scenes';

/**
 * Auras count from 1 by their place in AURAS, which leaves 0 free.
 */
const NO_AURA = 0;

export default {
  '': Object.fromEntries(
    [NO_AURA, ...AURAS.map((_, index) => index + 1)].map((id) => [
      `Common/zhenshi_${id}`,
      sprite(`battle/zhenshi-${id}`),
    ]),
  ),
  icon: Object.fromEntries([
    ...SCENES.map((scene) => [`zdlxcjb/${scene}`, sprite(`battlefields/${scene}`)]),
    ...MASTERS.map(([, beast], index) => [`head/${masterFigure(index)}`, headOf(beast)]),
  ]),
} satisfies PictureTable;
