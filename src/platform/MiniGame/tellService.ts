/*
 * Turns a client event into a call on a mini game service: a listed event runs the method of the
 * same name, the main task takes role data and its argument along, and the rest but one become
 * load reports.
 */
import { clientEvent } from '@/core/enums/ComConst';
import { roleOfEvent } from '../reports/role';
import type { MiniGameService } from './MiniGameService';

const PLAIN = [
  clientEvent.createPage,
  clientEvent.initialize,
  clientEvent.selectServer,
  clientEvent.finishServer,
  clientEvent.enterGame,
  clientEvent.gameTutorialFinish,
] as const;

/** Passes an event on; the service does not want to hear of new roles. */
export function tellService(service: MiniGameService, event: clientEvent, argument: unknown): void {
  // The search also narrows the type, so that the name found can index a method of the service.
  const plain = PLAIN.find((name) => name === event);
  if (plain) service[plain]();
  else if (event === clientEvent.mainTask) service.mainTask({ ...roleOfEvent(), main_task: argument });
  else if (event !== clientEvent.create_role) service.gameLoadReportEvent(event);
}
