import { flash } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** A new job has taken the place of another. */
    'UI/209': flash('ui/star-flash', 0.6),
  },
});
