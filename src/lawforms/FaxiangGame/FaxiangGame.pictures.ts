/*
 * Maps picture paths to drawings. The pass banner puts the parts of the 'taotie' beast beside a
 * title, and the map's far view and its squares both draw on the same GROUND, so a change in
 * gameMap reaches them together.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { drawFar, drawSquares } from '@/mainline/Modelwar/maps/drawSquares';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { GAME_MAP, GROUND, SIZE, THINGS } from './map/gameMap';

export default {
  icon: {
    'rewardTitle/15': sprite('pieces/word-score'),
    'zl_bg/lawGame': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/pass-title'), at: [0, 0] },
        { drawing: { box: [240, 180], parts: partsOf('taotie') }, at: [396, 16] },
      ],
    },
  },
  spine: Object.fromEntries([
    [`ModelWarTiledMap/${GAME_MAP}_bg`, drawFar(GROUND)],
    ...drawSquares(GAME_MAP, GROUND, THINGS, SIZE),
  ]),
  fgui: {
    'bg/faxiangBg5': sprite('places/void'),
    'bg/faxiangGameBg': sprite('places/void'),
  },
} satisfies PictureTable;
