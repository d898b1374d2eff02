import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';

/** Chapter 3, stage 2. */
const FIRST_STAGE = 3002;

/** Beginners can't open tooltips from rewards: they would lose their way. */
export function areRewardsTouchable(): boolean {
  return MainLineGuajiVo.gInst().getCurGuankaId() >= FIRST_STAGE;
}
