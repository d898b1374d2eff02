import { MsgCenter, type MsgKey } from '@/core/events/MsgCenter';
import type { Listener } from '@/layer/events/Emitter';
import { Singleton } from '@/layer/run';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { Requests, type SendResult } from './Requests';

/** Fields are given only for requests that the controller's messages define. */
type Fields<Messages, Id extends number> =
  Messages extends Record<`CS_${Id}`, infer M> ? Values<Of<M>> : Record<string, never>;

type Handler<Messages, Key extends MsgKey> =
  Messages extends Record<`SC_${Key}`, infer M> ? (message: Of<M>) => unknown : Listener;

const HANDLER = /^SC_(\d+)$/;

/**
 * A feature's controller keeps the client's copy of its state, asks the server and tells the screens.
 * It names its messages, so that requests and handlers are checked against them:
 * `class BagCtrl extends CtrlBase<typeof messages>`. Its method `SC_202` handles the message of that name.
 */
export abstract class CtrlBase<Messages = object> extends Singleton {
  /** Only for the compiler. */
  declare readonly _messages?: Messages;

  /** Asks for the feature's data, each time the role's data has arrived. */
  reqDataBeforeEnter(): void {}

  /** Subscribes the handlers, at each start of a login. */
  regNetLit(): void {
    for (const name of Object.getOwnPropertyNames(Object.getPrototypeOf(this))) {
      const [, id] = HANDLER.exec(name) ?? [];
      if (id) MsgCenter.gInst().on(Number(id), this[name as keyof this] as Listener, this);
    }
  }

  sendSocket<Id extends number>(id: Id, fields?: Fields<Messages, Id>): SendResult {
    return Requests.gInst().send(id, fields);
  }

  /** For what the player has earned or needs to go on: it is sent again until it has arrived. */
  insistSocket<Id extends number>(id: Id, fields?: Fields<Messages, Id>): void {
    Requests.gInst().insist(id, fields);
  }

  notifyGlobal(event: MsgKey, data?: unknown): void {
    MsgCenter.gInst().notify(event, data);
  }

  onGlobal<Key extends MsgKey>(event: Key, handler: Handler<Messages, Key>, target: object = this): void {
    MsgCenter.gInst().on(event, handler, target);
  }
}
