import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import type { ZYRActor } from './ZYRActor';
import { ZYRActorRoot } from './ZYRActorRoot';

/** Class decorator: lets actors of a class be asked for. */
export function zyractor(name: string) {
  return (Class: new (name: string) => ZYRActor): void => {
    ZYRTypeCheck.SetTypeName(Class, name);
    ZYRRoot.I.RegDecorator(`zyractor_${name}`, () => ZYRActorRoot.I.RegActor(Class));
  };
}

/** Class decorator: names a class and makes its one instance. */
export function zyrsingle(name: string) {
  return (Class: new () => object): void => {
    ZYRTypeCheck.SetTypeName(Class, name);
    ZYRRoot.I.RegDecorator(`zyrsingle_${name}`, () => ZYRRoot.I.RegSingle(Class));
  };
}
