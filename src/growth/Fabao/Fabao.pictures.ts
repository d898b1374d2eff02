/*
 * Maps the names of icons and backgrounds to drawings, most of them derived from the list of
 * artefacts.
 */
import { glyph, type PictureTable, sprite, thing } from '@art/drawings';
import { ARTEFACTS } from './artefacts';

/**
 * Each artefact yields three entries, its picture serving both as fabao and as item. The fixed
 * names come after the spread, so they would win over a derived one of the same name.
 */
export default {
  icon: {
    ...Object.fromEntries(
      ARTEFACTS.flatMap(({ picture, skill }) => [
        [`fabao/${picture}`, thing(`artefacts/${picture}`)],
        [`item/${picture}`, thing(`artefacts/${picture}`)],
        [`skill/${skill.picture}`, sprite(`skills/${skill.picture}`)],
      ]),
    ),
    'gnyg/artefact': glyph('magic-lamp', { size: 52 }),
    'fabao/tab3': sprite('artefacts/quality3'),
    'fabao/tab4': sprite('artefacts/quality4'),
    'fabao/tab5': sprite('artefacts/quality5'),
    'item/250100': sprite('items/soulflame'),
    'item/3100140': sprite('items/meteor'),
    'item/3100150': sprite('items/cinnabar'),
    'item/3100160': sprite('items/dew'),
    'rewardTitle/9': sprite('battle/w-awakened'),
  },
  fgui: {
    'bg/fabaoBg': sprite('places/library'),
    'bg/fabaoBg2': sprite('places/library'),
    'bg/fabaoBg3': sprite('places/library'),
  },
} satisfies PictureTable;
