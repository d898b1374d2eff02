import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { perRun } from '@/layer/run';
import type { ZYRActor } from './ZYRActor';

const actorTypes = new Set<string>();

/** Class decorator: lets actors of a class be asked for. */
export function zyractor(name: string) {
  return (Class: new (name: string) => ZYRActor): void => {
    ZYRTypeCheck.SetTypeName(Class, name);
    actorTypes.add(name);
  };
}

export function isActorType(name: string): boolean {
  return actorTypes.has(name);
}

/** Class decorator: names a class and makes its one instance. */
export function zyrsingle(name: string) {
  return (Class: new () => object): void => {
    ZYRTypeCheck.SetTypeName(Class, name);
    perRun(Class);
  };
}
