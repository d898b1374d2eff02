import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';
import { SKILL_EFFECTS } from './skillEffects';

/** For loading them ahead: the places come when a skill is used. */
provideFigures({
  effects: Object.fromEntries(
    Object.entries(SKILL_EFFECTS).map(([name, lines]) => [
      `SkillEffect/${name}`,
      movingPieces(lines, { places: { V: [[0, 0]] } }),
    ]),
  ),
});
