import { GlobalCtrl } from '@/core/server/GlobalCtrl';

export const DAYS = 7;

/** Whether a day of the running week, 0 being its first, is still to come. On the last one all are open. */
export function isDayLocked(index: number): boolean {
  const today = GlobalCtrl.gInst().open08Days % DAYS;
  return today > 0 && index >= today;
}

/** The same by the number of a day since the server's opening. */
export function isStillToCome(day: number): boolean {
  return day > GlobalCtrl.gInst().open08Days;
}
