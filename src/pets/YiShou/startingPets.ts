/*
 * Lists six pets as tuples of beast, level and star, each with its own formState from 1 to 6, so
 * that no two entries share one.
 */
import type { GeneralStrut } from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';

type More = Partial<Pick<GeneralStrut, 'formState' | 'hundunStage' | 'linkGuid' | 'lockState'>>;

export type OwnedPet = readonly [beast: Beast, level: number, star: number, more?: More];

/** What a newcomer has: enough for the first stages. */
export const STARTING_PETS: readonly OwnedPet[] = [
  ['zhuyan', 8, 3, { formState: 1 }],
  ['tianma', 8, 3, { formState: 2 }],
  ['dangkang', 8, 3, { formState: 3 }],
  ['bifang', 6, 3, { formState: 4 }],
  ['fuzhu', 6, 3, { formState: 5 }],
  ['yutu', 6, 3, { formState: 6 }],
];
