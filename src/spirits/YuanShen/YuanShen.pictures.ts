/*
 * Ties the picture names that the screens ask for to drawings, grouped by where the names belong.
 */
import { glyph, type PictureTable, sprite, stack } from '@art/drawings';
import { BREAKTHROUGH, MATERIALS, SPIRITS, UNIVERSAL } from './spirits';

const mark = (icon: string) => stack(sprite('battle/mark-gain'), glyph(icon, { size: 20 }));

/**
 * Item pictures are keyed by item id, which the item rows of these goods also use as their icon.
 * Those made from the lists follow them, so a new spirit needs no entry here.
 */
export default {
  '': {
    /** What a spirit is good for. */
    'Common/pos1': mark('broadsword'),
    'Common/pos2': mark('shield'),
    'Common/pos3': mark('hearts'),
    'function-spirits': glyph('lotus-flower'),
    'function-pagoda': glyph('pagoda'),
  },
  icon: {
    'rewardTitle/18': sprite('battle/w-step'),
    ...Object.fromEntries(SPIRITS.map(({ id, creature }) => [`item/${id}`, sprite(`spirits/${creature}`)])),
    ...Object.fromEntries(
      [...UNIVERSAL, ...MATERIALS].map(([, id, , picture]) => [`item/${id}`, sprite(picture)]),
    ),
    [`item/${BREAKTHROUGH.id}`]: sprite(BREAKTHROUGH.picture),
  },
  fgui: {
    'bg/yuanshen0': sprite('halo'),
    'bg/yuanshen1': sprite('places/loading'),
    'bg/yaunshen_change': sprite('wash'),
  },
} satisfies PictureTable;
