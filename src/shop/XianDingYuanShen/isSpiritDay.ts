import { GlobalCtrl } from '@/core/server/GlobalCtrl';

const DAYS = [6, 7];

/** On these days of the server the city itself leads to the limited spirit, and the celebration doesn't. */
export function isSpiritDay(): boolean {
  return DAYS.includes(GlobalCtrl.gInst().openDays);
}
