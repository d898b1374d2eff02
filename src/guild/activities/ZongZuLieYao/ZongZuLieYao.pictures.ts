/*
 * Gives each beast of the hunt two pictures, the full figure fitted to the cave and the head, both
 * under names ending in the beast's own.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { PREY } from './prey';

/** As large as a beast can be in its cave. */
const ROOM = [300, 236] as const;

export default {
  icon: Object.fromEntries(
    PREY.flatMap(({ beast }) => [
      [`hero_qs/yw_${beast}`, { box: ROOM, parts: partsOf(beast) }],
      [`head/yw_${beast}`, headOf(beast)],
    ]),
  ),
  fgui: { 'bg/zongzu_dtlieyao_Bg': sprite('places/lair') },
} satisfies PictureTable;
