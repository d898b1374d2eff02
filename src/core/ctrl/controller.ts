import { registered } from '@/layer/classes';
import type { CtrlBase } from './CtrlBase';
import { CONTROLLER_ORDER } from './controllerOrder';

export type CtrlClass = new () => CtrlBase;

/** Class decorator: puts a controller into its place in the registry. One that stays outside takes `registered`. */
export function controller(Class: CtrlClass): void {
  if (!CONTROLLER_ORDER.includes(Class.name)) throw new Error(`${Class.name} has no place in the registry`);
  registered(Class);
}
