/*
 * Fights battles with fixed seeds and compares their outcomes. Both teams are alike but for what a
 * test adds, and the same seed gives the same draws, so a difference comes from the addition
 * alone.
 */
import { expect, test } from 'vitest';
import { ARTEFACT_PLAN } from '@/battle/Fight/skillPlans';
import { KINDS } from '@/pets/YiShou/kinds';
import { fromTo } from '@/tables/fromTo';
import { edge, SPECIALS } from './edge';
import { fight } from './fight';
import type { Team } from './Team';

const SEEDS = fromTo(1, 20);

function team(specials: ReadonlyMap<number, number> = new Map()): Team {
  const warriors = [1, 2, 3].map((site) => {
    const gid = KINDS[site]?.id ?? 0;
    return { site, gid, level: 1, star: 1, life: 50_000, attack: 1000, defence: 20, specials };
  });
  return { playerId: 0, playerName: '', icon: 0, frame: 0, strength: 0, warriors };
}

/** What the first side has dealt, and what it has taken, in many battles. */
function balanceOf(own: Team, enemy: Team): number {
  // Adds up all seeds and all warriors of the first side, since luck in a single battle can
  // outweigh a special.
  const counts = SEEDS.flatMap((seed) => {
    const [side] = fight([own, enemy], { system: 0, type: 1, seed }).battleCountStruct ?? [];
    return (side?.generalCountStruct ?? []).map(({ countStruct }) => countStruct ?? []);
  });
  return counts.reduce((sum, [dealt, taken]) => sum + (dealt?.countValue ?? 0) - (taken?.countValue ?? 0), 0);
}

test.each(Object.keys(SPECIALS) as (keyof typeof SPECIALS)[])(
  'whoever has more %s does better, unless the others are proof against it',
  (special) => {
    const [attribute, against] = SPECIALS[special];
    const [gifted, proof] = [team(new Map([[attribute, 4000]])), team(new Map([[against, 4000]]))];
    const usual = balanceOf(team(), team());
    expect(balanceOf(gifted, team())).toBeGreaterThan(usual);
    // Exact equality holds because the proof cancels the edge: each seed then leads to the same
    // blows.
    expect(balanceOf(gifted, proof)).toBe(usual);
    expect(edge(special, null, null)).toBe(0);
  },
);

test('artefacts strike harder with each of their stars', () => {
  const damages = [0, 5, 10].map((starLevel) => {
    const own = { ...team(), artefacts: [{ weaponId: 1, starLevel }] };
    const { roundSkillStruct } = fight([own, team()], { system: 0, type: 1, seed: 3 });
    // Artefacts strike in rounds 2, 5, 8 and so on, hence the second round.
    const [, second] = roundSkillStruct ?? [];
    const strike = second?.skillStruct?.find(({ skillId }) => skillId === ARTEFACT_PLAN.id);
    // Blows report their damage as negative, so subtracting gives a positive sum.
    return strike?.targetStruct?.reduce((sum, { damage = 0 }) => sum - damage, 0) ?? 0;
  });
  expect(damages[0]).toBeGreaterThan(0);
  // The set drops equal values, so this passes only if the damage rises with each step.
  expect(damages).toEqual([...new Set(damages)].sort((a, b) => a - b));
});
