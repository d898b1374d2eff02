/*
 * Covers the ground with two columns and four rows of one square tile and sets the scenery on it.
 * Tiles of 512 reach from -100 to 924 and down to 2048, beyond the 720 by 1640 needed; below 410 a
 * bare strip would show.
 */
import { image, layout, type Pair } from '@/layer/layout';

const TILE = 512;

const grass = (at: Pair) => image('map/meadow', { at, size: [TILE, TILE] });

/** Where the road leads along. */
export const Meadow = layout({
  size: [720, 1640],
  children: {
    a0: grass([-100, 0]),
    a1: grass([TILE - 100, 0]),
    b0: grass([-100, TILE]),
    b1: grass([TILE - 100, TILE]),
    c0: grass([-100, 2 * TILE]),
    c1: grass([TILE - 100, 2 * TILE]),
    d0: grass([-100, 3 * TILE]),
    d1: grass([TILE - 100, 3 * TILE]),
    shrine: image('map/shrine', { at: [372, 356] }),
    left: image('map/lantern', { at: [316, 470] }),
    right: image('map/lantern', { at: [508, 470] }),
    bamboo: image('map/bamboo', { at: [-96, 692] }),
    pine: image('map/pine', { at: [590, 736] }),
    stump: image('map/stump', { at: [-12, 920] }),
    pond: image('map/pond', { at: [544, 956] }),
  },
});
