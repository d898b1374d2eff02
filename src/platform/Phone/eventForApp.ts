import { clientEvent } from '@/core/enums/ComConst';
import { roleOfEvent } from '../reports/role';

/** Events that the app knows by another name; null for one that it does not want. */
const NAMES: Readonly<Partial<Record<clientEvent, string | null>>> = {
  [clientEvent.mainTask]: 'main_task',
  [clientEvent.createPage]: 'roleCeatePage',
  [clientEvent.gameTutorialFinish]: null,
};

const WITHOUT_ROLE: readonly clientEvent[] = [
  clientEvent.createPage,
  clientEvent.initialize,
  clientEvent.selectServer,
  clientEvent.finishServer,
  clientEvent.enterGame,
];

/** An event as phone apps take it; null for one that goes untold. */
export function eventForApp(name: clientEvent, argument: unknown): object | null {
  const event = NAMES[name] === undefined ? name : NAMES[name];
  if (!event) return null;
  if (WITHOUT_ROLE.includes(name)) return { event };
  const data = roleOfEvent();
  return { event, data: name === clientEvent.mainTask ? { ...data, main_task: argument } : data };
}
