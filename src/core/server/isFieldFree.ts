import { Requests } from '@/core/ctrl/Requests';
import { fightType } from './fightType';

/** Whether what fights by itself may go on: the player watches no battle, and has asked for none. */
export function isFieldFree(): boolean {
  return !fightType() && !Requests.gInst().isBusy;
}
