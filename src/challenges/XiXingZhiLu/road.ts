import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export const FIRST_STAGE = 10_001;
export const FIRST_WAVE = 1001;
export const DIFFICULTIES = [1, 2, 3];
/** By difficulty. */
export const SYSTEMS: Readonly<Record<number, UIConstEnum>> = {
  1: UIConstEnum.XixingZhiluPutong,
  2: UIConstEnum.XixingZhiluKunNam,
  3: UIConstEnum.XixingZhiluEmeng,
};
/** Of each difficulty. */
export const STAGES = 10;
/** Of each stage. */
export const WAVES = 12;
/** The waves of each stage that bring a reward of their own. */
export const NODES = [6, 9, 12];

export const waveAt = (stage: number, wave: number) => FIRST_WAVE + WAVES * (stage - FIRST_STAGE) + wave - 1;
