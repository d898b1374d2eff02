import { LoginParams } from '@/core/start/LoginParams';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** A small game can be left after so many seconds. */
export const LEAVE_AFTER = 30;

/** Closes a small game. Under review one comes before the login, which goes on then. */
export function leaveSmallGame(id: number): void {
  LoginParams.gInst().smallGameResolve?.();
  ViewMgr.close(id);
}
