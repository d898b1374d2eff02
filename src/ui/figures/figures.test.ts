/*
 * Checks the skeletons that `figureAt` makes from registered tables: whether bones and motions fit
 * together, feet stay put, skills send their events and unknown paths give nothing. The tables are
 * filled while the module loads, by the imports and the call below, so they are complete before a
 * test asks for a figure.
 */
import { expect, test } from 'vitest';
import type { Motion, SkeletonData } from '@/layer/skeleton/SkeletonData';
import { SkeletonPose } from '@/layer/skeleton/SkeletonPose';
import { Track } from '@/layer/skeleton/Track';
import './beasts/beastFigure';
import { BEASTS, rigOf } from './beasts/rigOf';
import './common.figures';
import { figureAt, provideFigures } from './figureTables';

// Each beast is registered under its own name, which makes paths such as "Monster/qilin" work.
// Person 80 wears parts of six people, so mixed looks are tested as well.
provideFigures({
  beasts: Object.fromEntries(BEASTS.map((beast) => [beast, beast])),
  people: {
    80: {
      hair: 'yueyao',
      face: 'biwu',
      robe: 'qingluan',
      sash: 'taibai',
      weapon: 'mochen',
      aura: 'yunhe',
    },
  },
  strikes: {
    Skill3: { hits: 3, reaction: 2, atHit: [{ name: 'sho', int: 6 }] },
    Heal2: { hits: 2, heals: true },
  },
});

const SEATED = ['seated-woman', 'seated-man'];
const standing = BEASTS.filter((beast) => !SEATED.includes(beast));

/** Values of different lengths would move at different times. */
function isInStep(motion: Motion): boolean {
  // Constants have no length and fit any curve. Lists of 13 and 7 values in one motion leave two
  // lengths in the set, so it fails.
  const lengths = Object.values(motion).flatMap((curve) => (Array.isArray(curve) ? [curve.length] : []));
  return new Set(lengths).size <= 1;
}

/** Bones that are named twice, hang on nothing, or are moved without being there. */
function faultsOf({ bones, animations }: SkeletonData): string[] {
  // A name's second occurrence is reported, since `indexOf` finds the first. Bones without a
  // parent are roots and pass.
  const names = bones.map(({ name }) => name);
  return [
    ...names.filter((name, index) => names.indexOf(name) !== index),
    ...bones.flatMap(({ parent }) => (parent && !names.includes(parent) ? [parent] : [])),
    ...animations.flatMap(({ name, motions }) =>
      Object.entries(motions).flatMap(([bone, motion]) =>
        names.includes(bone) && isInStep(motion) ? [] : [`${name}: ${bone}`],
      ),
    ),
  ];
}

test.each([...standing, '80', '1001'])('%s is whole, and can do what all can', (who) => {
  for (const path of [`Monster/${who}`, `lihui/${who}`]) {
    const figure = figureAt(path) as SkeletonData;
    expect(faultsOf(figure), path).toEqual([]);
    expect(figure.animations.map(({ name }) => name)).toEqual(
      expect.arrayContaining([
        'Idle',
        'Move',
        'Hit',
        'Death',
        'Restand',
        'Idle2',
        'Attack',
        'Skill3',
        'Heal2',
      ]),
    );
  }
});

test.each(standing)('%s stands still on its feet while it breathes', (beast) => {
  const { arms = [], parts } = rigOf(beast);
  const figure = figureAt(`lihui/${beast}`) as SkeletonData;
  const track = new Track('Idle', figure.findAnimation('Idle'), true);
  const pose = new SkeletonPose(figure);
  // Only parts on the trunk whose foot is less than 16 above the ground count as legs; arms and
  // raised feet may move.
  const legs = parts.filter(
    ({ bone, foot, parent }) => foot && foot[1] > -16 && parent === 'trunk' && !arms.includes(bone),
  );
  // The foot is given relative to the bone's own place, and the matrix must bring it back to
  // within 3 pixels. A missing bone yields 0, 0 and fails unless its foot lies that close to the
  // origin.
  for (const { bone, at, foot = at } of legs) {
    const index = figure.bones.findIndex(({ name }) => name === bone);
    for (track.position = 0; track.position < 2; track.position += 0.1) {
      pose.take([track]);
      const { x = 0, y = 0 } =
        pose.bones[index]?.matrix.apply({ x: foot[0] - at[0], y: foot[1] - at[1] }) ?? {};
      expect(Math.hypot(x - foot[0], y - foot[1]), `${bone} at ${track.position}`).toBeLessThan(3);
    }
  }
});

test('those who meditate breathe without an end', () => {
  const figure = figureAt('lihui/seated-woman') as SkeletonData;
  expect(faultsOf(figure)).toEqual([]);
  expect(figure.findAnimation('Idle')?.seconds).toBe(Infinity);
});

test('a skill hits as often as its table says, within its length', () => {
  const events = (name: string) => figureAt('Monster/qilin')?.findAnimation(name)?.events ?? [];
  const told = (name: string) => events(name).map((event) => `${event.name}${event.int}${event.text ?? ''}`);
  expect(told('Skill3')).toEqual(['atk1', 'sho6', 'atk2', 'sho6', 'atk32', 'sho6']);
  expect(told('Heal2')).toEqual(['treat1', 'treat2']);
  expect(events('Skill3').at(-1)?.seconds).toBeLessThan(
    figureAt('Monster/qilin')?.findAnimation('Skill3')?.seconds ?? 0,
  );
});

// "toString" is inherited by every plain object, so a lookup that didn't ask for own keys would
// find something here.
test.each(['Monster/0', 'UI/0', 'toString', 'Monster/toString', ''])('there is nothing at "%s"', (path) => {
  expect(figureAt(path)).toBeUndefined();
});
