/*
 * Builds the figure of a seated beast, which has a single endless animation and a second skin for
 * the head. The motions are fixed tables made once from sine waves, and the bones are the
 * portrait's at whatever size was asked for.
 */
import type { Motions, SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { beastBones } from './beastBones';
import type { Beast } from './rigOf';

const BREATH = { seconds: 4, after: 'repeats' } as const;
const STEPS = 16;

/** To and fro once: `late` is a part of the way. */
function wave(height: number, late = 0, middle = 0): number[] {
  // One value more than there are steps, so the last equals the first and the loop closes without
  // a jump. A height of 4 about a middle of -4 runs between -8 and 0.
  return Array.from(
    { length: STEPS + 1 },
    (_, step) => middle + height * Math.sin(2 * Math.PI * (step / STEPS - late)),
  );
}

/** Those who meditate do nothing but breathe. */
const MEDITATION: Motions = {
  ring: { seconds: 80, after: 'repeats', rotation: [0, 360] },
  trunk: { ...BREATH, scaleX: wave(0.003, 0, 1.003), scaleY: wave(0.007, 0, 1.007) },
  head: { ...BREATH, rotation: wave(0.8, 0.25) },
  armL: { ...BREATH, rotation: wave(1) },
  armR: { ...BREATH, rotation: wave(-1) },
  hairL: { ...BREATH, rotation: wave(3.5, 1 / 3) },
  hairR: { ...BREATH, rotation: wave(-3.5, 1 / 3) },
  ribbonL: { ...BREATH, rotation: wave(4, 0.4) },
  ribbonR: { ...BREATH, rotation: wave(-4, 0.4) },
  pearl: { ...BREATH, y: wave(4, 0.2, -4), alpha: wave(0.15, 0.2, -0.15) },
  cloud: { seconds: 8, after: 'repeats', x: wave(3) },
};

/** In the skin "awake" the eyes are open. */
export function seatedFigure(beast: Beast): SkeletonSpec {
  const bones = beastBones(beast, 'portrait').filter(({ name }) => name !== 'shadow');
  const head = bones.find(({ name }) => name === 'head')?.picture;
  // Spreading the head's picture keeps its pivot, so only the sprite changes with the skin.
  const awake = { head: { ...head, sprite: `beasts/${beast}/awake` } };
  return { bones, animations: [{ name: 'Idle', seconds: Infinity, motions: MEDITATION }], skins: { awake } };
}
