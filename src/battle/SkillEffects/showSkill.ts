import type { Pair } from '@/layer/layout/layout';
import { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { movingPieces } from '@/ui/figures/movingPieces';
import { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { SKILL_EFFECTS } from './skillEffects';

/** Where a skill is used: points of the battlefield, on which fighters stand. */
export interface SkillScene {
  readonly caster: Pair;
  readonly victims: readonly Pair[];
  /** The middle of the victims' side. */
  readonly ground: Pair;
  /** The caster looks to the left. */
  readonly isMirrored: boolean;
  readonly speed: number;
}

/** From the feet to the middle of a beast. */
const MIDDLE = 56;
const BELOW = /-field|moon/;

/** Plays the effect of a skill once. Its parts are given to `add`, which lays them above or below the fighters. */
export function showSkill(
  name: keyof typeof SKILL_EFFECTS,
  { caster, victims, ground, isMirrored, speed }: SkillScene,
  add: (effect: SpineEffComp, isAbove: boolean) => void,
): void {
  const middle = ([x, y]: Pair): Pair => [x, y - MIDDLE];
  const places = { A: middle(caster), V: victims.map(middle), F: victims, C: ground };
  for (const isAbove of [false, true]) {
    const lines = SKILL_EFFECTS[name].filter(([piece]) => BELOW.test(piece) !== isAbove);
    if (!lines.length) continue;
    const effect = SpineEffComp.createInstance();
    effect.setPlayScale(speed);
    add(effect, isAbove);
    const skeletonData = new SkeletonData(movingPieces(lines, { places, isMirrored }));
    effect.setSkeleData({ skeletonData, url: `SkillEffect/${name}`, isLoop: false });
  }
}
