/*
 * Maps a head picture for each trial beast, and the arena as the trial's background.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { BEASTS } from './beasts';

export default {
  icon: Object.fromEntries(BEASTS.map(({ beast }) => [`head/${beast}`, headOf(beast)])),
  fgui: { 'bg/zongzu_trialBg': sprite('places/arena') },
} satisfies PictureTable;
