import { glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

/** The light around the cards of the best pets, by quality. */
provideFigures({
  effects: {
    'UI/191': glow('beings/card-glow5'),
    'UI/192': glow('beings/card-glow6'),
    'UI/193': glow('beings/card-glow7'),
  },
});
