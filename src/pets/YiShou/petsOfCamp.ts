import { YiShouCtrl } from './YiShouCtrl';
import type { YiShouVo } from './YiShouVo';

/** The player's pets, or those of a camp: the ones in the formation first, then the strongest. */
export function petsOfCamp(camp: number): YiShouVo[] {
  const pets = [...YiShouCtrl.gInst().yiShouData.values()].filter(({ realm }) => !camp || realm === camp);
  const isOut = ({ pos }: YiShouVo) => Number(pos > 0);
  return pets.sort((a, b) => isOut(b) - isOut(a) || b.power - a.power || a.base_id - b.base_id);
}
