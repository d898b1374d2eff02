import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

/** Asks for the formation of the main line. */
export function requestFormation(): void {
  BuzhenCtrl.gInst().getBuzhenPlayerData(BuzhenType.MainStory);
}

/** The pets of that formation, in the order of their places. */
export function petsInFormation(): YiShouVo[] {
  const seats = BuzhenVo.gInst().getSelfBuzhenByTypeAndTeamId(BuzhenType.MainStory, 0);
  return Object.values(seats).map(({ yishouInfo }) => yishouInfo);
}
