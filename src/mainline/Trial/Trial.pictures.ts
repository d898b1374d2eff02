/*
 * Gives drawings to the two backgrounds between which TrialMainView chooses.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/trialMainBg': sprite('places/trial'), 'bg/trialMainBg1': sprite('places/trial-night') },
} satisfies PictureTable;
