import { type Cutting, type PictureTable, sprite } from '@art/drawings';

/** A person down to the hips. */
const portrait = (name: string): Cutting => ({
  cut: [184, 180],
  parts: [{ drawing: { sprite: `people/${name}`, size: 245 }, at: [0, 0] }],
});

/** A sky that ends in the paper of the card. */
const sky = (name: string): Cutting => ({
  cut: [176, 168],
  parts: [
    { drawing: sprite(`beings/view-${name}`), at: [-8, -30] },
    { drawing: sprite('beings/view-fade'), at: [0, 0] },
  ],
});

export default {
  icon: {
    'activityIcon/privileges': sprite('items/token'),
    'tequan/elder': portrait('elder'),
    'tequan/herald': portrait('herald'),
    'tequan/maiden': portrait('maiden'),
    'tequan/1': sky('light'),
    'tequan/3': sky('fire'),
    'tequan/4': sky('dark'),
  },
  fgui: { 'bg/privilegeBg': sprite('places/growth') },
} satisfies PictureTable;
