/*
 * Maps the picture names of the daily trials to drawings: a beast for each of the four lines,
 * their stand, the privilege icon and the background.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import type { Beast } from '@/ui/figures/beasts/rigOf';

/**
 * The box has the size of trialIcon in the layout.
 */
const guardian = (beast: Beast) => ({ box: [480, 300] as const, parts: partsOf(beast) });

export default {
  '': { 'function-privilege': glyph('crown') },
  icon: {
    'trial/daily0': guardian('baize'),
    'trial/daily1': guardian('kuiniu'),
    'trial/daily2': guardian('qilin'),
    'trial/daily3': guardian('pixiu'),
    'trial/diban': sprite('stand'),
  },
  fgui: { 'bg/DailyTrialBg': sprite('places/trial-ground') },
} satisfies PictureTable;
