import { type Cutting, type PictureTable, sprite } from '@art/drawings';

/** A person down to the hips. */
const portrait = (name: string): Cutting => ({
  cut: [184, 180],
  parts: [{ drawing: { sprite: `people/${name}`, size: 245 }, at: [0, 0] }],
});

export default {
  icon: {
    'activityIcon/privileges': sprite('items/token'),
    'tequan/elder': portrait('elder'),
    'tequan/herald': portrait('herald'),
    'tequan/maiden': portrait('maiden'),
    'tequan/1': sprite('beings/view-light'),
    'tequan/3': sprite('beings/view-fire'),
    'tequan/4': sprite('beings/view-dark'),
  },
  fgui: { 'bg/privilegeBg': sprite('places/growth') },
} satisfies PictureTable;
