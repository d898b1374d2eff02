import rigs from '@art/beasts/rigs.json';
import type { Rig } from './Rig';

/** Other coats of a beast: the same joints and movements. */
const COATS = { 'kun-coral': 'kun', 'kun-violet': 'kun' } as const;

type Kind = keyof typeof rigs;
type Coat = keyof typeof COATS;

/** "jiuwei@205" is the same beast in a skin: its colours are turned by so many degrees. */
export type Beast = Kind | Coat | `${Kind}@${number}`;

export const BEASTS = [...Object.keys(rigs), ...Object.keys(COATS)] as Beast[];

export function rigOf(beast: Beast): Rig {
  return rigs[kindOf(beast)] as unknown as Rig;
}

export function kindOf(beast: Beast): Kind {
  return isCoat(beast) ? COATS[beast] : (beast.replace(/@.*/, '') as Kind);
}

export function isCoat(beast: Beast): beast is Coat {
  return beast in COATS;
}
