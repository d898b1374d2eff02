import { registered } from '@/layer/classes';
import type { Of } from '@/protocol/message';
import type { CtrlBase } from './CtrlBase';
import { CONTROLLER_ORDER } from './controllerOrder';

export type CtrlClass = new () => CtrlBase;

const controllers = new Map<string, CtrlClass>();

type Handlers<Messages> = {
  readonly [Name in keyof Messages as Name extends `SC_${number}` ? Name : never]?: (
    message: Of<Messages[Name]>,
  ) => unknown;
};

/** Class decorator: puts a controller into its place in the registry. One that stays outside takes `registered`. */
export function controller<Messages extends object>(
  Class: new () => CtrlBase<Messages> & Handlers<Messages>,
): void {
  if (!CONTROLLER_ORDER.includes(Class.name))
    throw new Error(`${Class.name} has no place in CONTROLLER_ORDER`);
  registered(Class);
  controllers.set(Class.name, Class);
}

/** Those that have loaded, in their order. */
export function loadedControllers(): CtrlClass[] {
  return CONTROLLER_ORDER.flatMap((name) => controllers.get(name) ?? []);
}
