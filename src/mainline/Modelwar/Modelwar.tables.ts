import { kindCalled } from '@/pets/YiShou/kinds';
import type { TableRows } from '@/tables/Tables';
import { rigOf } from '@/ui/figures/beasts/rigOf';
import { CHAPTERS } from '../ZhuxianGuaji/chapters';
import { TOUR } from './maps/chapterMaps';
import { MONSTERS } from './monsters';

type Group = readonly (readonly [seat: number, monster: number])[];

declare module '@/tables/Tables' {
  interface guajimap_601 {
    /** The map of the chapter. */
    readonly map: number;
    /** Who waits at each place of the map. */
    readonly [location: `monster${number}`]: Group;
  }
}

const MAPS = [1000, 2000, 3000, 4000, 5000, 6000, 4000, 3000];
const ids = Object.keys(MONSTERS).map(Number);
/** Never in the pictorial. */
const HIDDEN = 1_000_000;
/** How large battles draw what beasts are made of. */
const IN_BATTLES = 0.384;

/** Two to five, of two kinds. */
function groupAt(chapter: number, location: number): Group {
  const count = 2 + ((3 * chapter + location) % 4);
  const kinds = [ids[(chapter + location) % ids.length], ids[(2 * chapter + 3 * location) % ids.length]];
  return Array.from({ length: count }, (_, index) => [index + 1, kinds[index % 2] ?? 0] as const);
}

export default {
  guajimap_601: CHAPTERS.map((_, chapter) => ({
    id: chapter + 1,
    map: MAPS[chapter],
    ...Object.fromEntries(
      TOUR.slice(1).map((_, index) => [`monster${index + 1}`, groupAt(chapter, index + 1)] as const),
    ),
  })),
  yishou_209: ids.map((ID) => ({ ID, model: ID, day: HIDDEN })),
  model_006: Object.entries(MONSTERS).map(([ID, beast]) => ({
    ID: Number(ID),
    mxgd: Math.round(IN_BATTLES * rigOf(beast).origin[1]),
  })),
  // The attacks of the player's own figure.
  skill_001: [
    { id: 1_000_001, ID: 1_000_001, skill_act: 'Attack', frame_count: 1, skill_effect: [] },
    { id: 1_000_004, ID: 1_000_004, skill_act: 'Skill107', frame_count: 4, skill_effect: [] },
  ],
  xtcs_206: [
    // Who walks over the map unless the role names a pet, and up to which stage.
    { id: 100004, num: kindCalled('jiuwei') },
    { id: 101212, num: 1005 },
  ],
} satisfies TableRows;
