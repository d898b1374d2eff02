/*
 * Maps icon paths to drawings. Artefacts count from 1, as their table ids do, so the first one is
 * 'fabao/1'.
 */
import { type PictureTable, sprite, thing } from '@art/drawings';
import { ARTEFACTS } from '@/growth/Fabao/artefacts';
import { DRAW_ITEM } from './wishedArtefacts';

export default {
  icon: {
    [`item/${DRAW_ITEM}`]: sprite('items/token'),
    ...Object.fromEntries(
      ARTEFACTS.map(({ picture }, index) => [`fabao/${index + 1}`, thing(`artefacts/${picture}`)]),
    ),
  },
  fgui: { 'bg/fabaochoujiangBg': sprite('places/library') },
} satisfies PictureTable;
