import { madeUpName, madeUpTeam } from '@/battle/BuZhen/madeUpTeam';
import { FIRST_WAVE, WAVES, waveAt } from './road';

export const LEVELS_A_STAGE = 6;
const WAVES_A_LEVEL = 3;
/** Has no divisor in common with the number of kinds: neighbours are of different camps. */
const STRIDE = 5;

/** Who holds a wave: his name, what chooses his pets, and their level. */
export function keeperOf(wave: number) {
  const place = wave - FIRST_WAVE;
  const [stage, waveInStage] = [Math.floor(place / WAVES), place % WAVES];
  const level = 2 + LEVELS_A_STAGE * stage + Math.floor(waveInStage / WAVES_A_LEVEL);
  return { name: madeUpName(place), seed: STRIDE * place, level };
}

/** The kind of the pet that leads the last wave of a stage. */
export function guardianOf(stage: number): number {
  const { seed, level } = keeperOf(waveAt(stage, WAVES));
  return madeUpTeam(seed, level)[0]?.general ?? 0;
}
