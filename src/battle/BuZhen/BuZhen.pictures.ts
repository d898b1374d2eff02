import { type PictureTable, sprite } from '@art/drawings';
import { AURAS, SCENES } from './BuZhen.tables';

const NO_AURA = 0;

export default {
  '': Object.fromEntries(
    [NO_AURA, ...AURAS.map((_, index) => index + 1)].map((id) => [
      `Common/zhenshi_${id}`,
      sprite(`battle/zhenshi-${id}`),
    ]),
  ),
  icon: Object.fromEntries(SCENES.map((scene) => [`zdlxcjb/${scene}`, sprite(`battlefields/${scene}`)])),
} satisfies PictureTable;
