import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { teamsOf } from '@/battle/BuZhen/seats';

/** The ids of the pets that fight in the formation, by their seats. */
export function seatedPets(): number[] {
  const vo = BuzhenVo.gInst();
  return teamsOf(BuzhenType.zhuXianJian).flatMap((team) => {
    const seats = vo.getSelfBuzhenByTypeAndTeamId(BuzhenType.zhuXianJian, team);
    return Object.values(seats).map(({ yishouInfo }) => yishouInfo.id);
  });
}

/** Answered with `BuzhenInfo_update`. */
export function askForSeats(): void {
  BuzhenCtrl.gInst().getBuzhenPlayerData(BuzhenType.zhuXianJian);
}
