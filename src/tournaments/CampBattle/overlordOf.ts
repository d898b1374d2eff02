/*
 * Searches the winners from the end for the camp's entry; without winners or a match the result is
 * undefined.
 */
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CampBattleCtrl } from './CampBattleCtrl';

/** The latest one counts. */
export function overlordOf(camp: number): PlayerBaseStrut | null | undefined {
  return CampBattleCtrl.gInst().winner?.winner.findLast((one) => one.camp === camp)?.baseInfo;
}
