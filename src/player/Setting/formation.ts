import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

/** Asks for the formation of the main line; its screen stays closed. */
export function requestFormation(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.MainStory,
    deploymentStatus: BuzhenViewState.default,
    skipArray: true,
  });
}

/** The pets of that formation, in the order of their places. */
export function petsInFormation(): YiShouVo[] {
  const seats = BuzhenVo.gInst().getSelfBuzhenByType(BuzhenType.MainStory);
  return Object.values(seats).map(({ yishouInfo }) => yishouInfo);
}
