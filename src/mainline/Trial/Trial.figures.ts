import { glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** The gate between the swords. */
    'UI/161': glow('places/gatelight', 5),
  },
});
