import { glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  effects: {
    /** Stars of the upper tiers. */
    'UI/101': glow('star2'),
    'UI/102': glow('star3'),
    'UI/103': glow('star4'),
    /** What shines around special stars. */
    'UI/111': glow('star-shine'),
    'UI/112': glow('star-gleam'),
    /** A button that wants to be pressed. */
    'UI/214': glow('main-glow'),
    /** A precious thing in its cell. */
    'UI/301': glow('cell-on'),
  },
});
