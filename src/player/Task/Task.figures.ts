import { glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** The chest of a level of achievements can be opened. */
    'UI/205': glow('ui/rays-soft'),
  },
});
