import { cardGlows } from '@/ui/figures/celebrations';
import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';
import { bestCard, cardReady, eggOpens, eggRests } from './eggFigures';
import { EGGS } from './eggs';

provideFigures({
  effects: {
    ...Object.fromEntries(EGGS.map(({ model, sprite }) => [`Monster/${model}`, eggRests(sprite)])),
    'UI/208': movingPieces(eggOpens),
    /** Before one of the best cards is turned. */
    'UI/212': movingPieces(cardReady),
    /** Under cards of five and of four stars. */
    'UI/218': movingPieces(bestCard),
    'UI/219': movingPieces(cardGlows('plum')),
  },
});
