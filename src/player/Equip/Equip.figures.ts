import { flash } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** A slot has got a new level. */
    'UI/202': flash('star-gleam', 0.6),
  },
});
