/*
 * Registers the two moving backgrounds of the result under their effect names as soon as the
 * module is loaded.
 */
import { success } from '@/ui/figures/celebrations';
import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/**
 * Each cloud crosses 560 in 16 seconds; starting the second at 8000 puts it half a turn behind.
 */
const cloud = (start: number, height: number, scale: number): Line<string> => [
  'places/cloud',
  start,
  16_000,
  `S-280+${height} → S+280+${height}`,
  scale,
  0,
  [0, 0.9, 0.9, 0],
];

provideFigures({
  effects: {
    /** Behind the victor. */
    'UI/151': movingPieces(success.behind),
    /** Clouds pass the moon behind the loser. */
    'UI/152': movingPieces([cloud(0, 40, 0.8), cloud(8000, 90, 1)], { length: 16_000 }),
  },
});
