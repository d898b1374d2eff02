/*
 * Constructs an actor first and asks for its params only afterwards, when the fields of its
 * subclass are set.
 */
import type { ZYRActor } from './ZYRActor';

export type ActorClass<T extends ZYRActor = ZYRActor> = new (name: string) => T;

/** Makes the actors of a type. */
export class ZYRActorFactory<T extends ZYRActor = ZYRActor> {
  constructor(private readonly Class: ActorClass<T>) {}

  CreateInst(name: string): T {
    const actor = new this.Class(name);
    actor.params = actor.GetActorParams();
    return actor;
  }
}
