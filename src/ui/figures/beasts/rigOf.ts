import rigs from '@art/beasts/rigs.json';
import type { Rig } from './Rig';

/** Other coats of a beast: the same joints and movements. */
const COATS = { 'kun-coral': 'kun', 'kun-violet': 'kun' } as const;

export type Beast = keyof typeof rigs | keyof typeof COATS;

export const BEASTS = [...Object.keys(rigs), ...Object.keys(COATS)] as Beast[];

export function rigOf(beast: Beast): Rig {
  return rigs[kindOf(beast)] as unknown as Rig;
}

export function kindOf(beast: Beast): keyof typeof rigs {
  return beast in COATS ? COATS[beast as keyof typeof COATS] : (beast as keyof typeof rigs);
}
