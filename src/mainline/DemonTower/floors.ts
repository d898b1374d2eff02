import { madeUpName, madeUpTeam } from '@/battle/BuZhen/madeUpTeam';

export const FLOORS = 150;
/** The battlefield of demons. */
export const FIELD = 5;
/** So many floors bring a reward of their own, and raise the daily one. */
export const FLOORS_A_NODE = 10;
/** Of the pass. */
export const FLOORS_A_STEP = 5;
export const STEPS_A_LEVEL = 10;

/** Has no divisor in common with the number of kinds: neighbours are of different camps. */
const STRIDE = 5;

/** Who holds a floor: his name, what chooses his pets, and their level. */
export const keeperOf = (floor: number) => ({
  name: madeUpName(floor),
  seed: STRIDE * floor,
  level: floor,
});

/** The pet that stands before the others. */
export function guardianOf(floor: number): number {
  const { seed, level } = keeperOf(floor);
  return madeUpTeam(seed, level)[0]?.general ?? 0;
}

/** Every so many floors, up to the top. */
export function everyFloors(distance: number): number[] {
  return Array.from({ length: FLOORS / distance }, (_, index) => distance * (index + 1));
}
