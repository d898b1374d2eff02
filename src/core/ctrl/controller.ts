import { registered } from '@/layer/classes';
import type { Of } from '@/protocol/message';
import type { CtrlBase } from './CtrlBase';
import { CONTROLLER_ORDER } from './controllerOrder';

export type CtrlClass = new () => CtrlBase;

type Handlers<Messages> = {
  readonly [Name in keyof Messages as Name extends `SC_${number}` ? Name : never]?: (
    message: Of<Messages[Name]>,
  ) => unknown;
};

/** Class decorator: puts a controller into its place in the registry. One that stays outside takes `registered`. */
export function controller<Messages>(Class: new () => CtrlBase<Messages> & Handlers<Messages>): void {
  if (!CONTROLLER_ORDER.includes(Class.name)) throw new Error(`${Class.name} has no place in the registry`);
  registered(Class);
}
