import { glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** The incense before the guild's hall, and the light behind its leader. */
    'UI/231': glow('places/smoke', 4),
    'UI/232': glow('halo', 4.8),
  },
});
