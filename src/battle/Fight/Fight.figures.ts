/*
 * Turns the skill plans into strikes and registers them, with the effects of battles, through
 * `provideFigures`. The strikes are keyed `Skill` plus the id, the same name that the skill table
 * gives as `skill_act`, so both must change together.
 */
import { SKILL_EFFECTS } from '@/battle/SkillEffects/skillEffects';
import type { Strike } from '@/ui/figures/animationsOf';
import { flash, glow } from '@/ui/figures/effects';
import { provideFigures } from '@/ui/figures/figureTables';
import { EShowType } from './FightConst';
import { ARTEFACT_PLAN, isKind, SKILL_PLANS, type SkillPlan } from './skillPlans';

const ELEMENTS = ['fire', 'water', 'wood', 'earth', 'dark'];
/** When a blow lands by itself, and the length of a beat. */
const LANDS_MS = 360;
const BEAT_MS = 90;
const LANDING = /-burst|-rise|bolt|bind|ice|poison/;

const REACTIONS: Partial<Record<SkillPlan['sort'], EShowType>> = {
  great: EShowType.both,
  strength: EShowType.fly,
};

function strikeOf({ sort, hits, aim, effect }: SkillPlan): Strike {
  // Plain attacks, speed skills and kind ones don't shake; the others add `sho` to the hit.
  const shakes = sort !== 'attack' && sort !== 'speed' && !isKind(aim);
  return {
    hits,
    waits: beatsUntil(effect),
    heals: isKind(aim) || undefined,
    reaction: REACTIONS[sort],
    atHit: [{ name: 'hit' }, ...(shakes ? [{ name: 'sho', int: 6, text: '6#8' }] : [])],
  };
}

/** The blow waits until its effect has reached the enemies. */
function beatsUntil(effect: SkillPlan['effect']): number {
  // The earliest landing piece counts. If it starts at 720, (720 - 360) / 90 makes the blow wait 4
  // beats; a start before 360, or no landing piece at all, gives 0.
  const lines = effect ? SKILL_EFFECTS[effect] : [];
  const moments = lines.flatMap(([piece, start]) => (LANDING.test(piece) ? [start] : []));
  const moment = moments.length ? Math.min(...moments) : 0;
  return Math.max(0, Math.round((moment - LANDS_MS) / BEAT_MS));
}

provideFigures({
  strikes: Object.fromEntries([
    ...SKILL_PLANS.map((plan) => [`Skill${plan.id}`, strikeOf(plan)]),
    [`Skill${ARTEFACT_PLAN.id}`, { hits: 1, atHit: [{ name: 'sho', int: 8 }] }],
  ]),
  effects: {
    'UI/206': glow('main-glow'),
    'buff/1801': glow('battle/guard', 2.4),
    'buff/3201': flash('effects/lotus', 1.2),
    'SkillEffect/heal': flash('battle/heal', 0.8),
    ...Object.fromEntries(
      ELEMENTS.map((element) => [`SkillEffect/${element}`, flash(`effects/${element}-burst`)]),
    ),
  },
});
