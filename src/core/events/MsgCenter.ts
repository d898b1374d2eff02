import { ObjectUtils } from '@/core/utils/ObjectUtils';
import type { Listener } from '@/layer/events/Emitter';
import { Singleton } from '@/layer/run';

/** An event of `MsgType`, or the number of a server message. */
export type MsgKey = string | number;

interface Subscription {
  readonly handler: Listener;
  readonly target: object | undefined;
  readonly once: boolean;
}

/** The event bus between controllers and screens. What a handler throws ends the post and reaches the poster. */
export class MsgCenter extends Singleton {
  #msgMap = new Map<MsgKey, Map<string, Subscription>>();

  static notify(key: MsgKey, data?: unknown): void {
    MsgCenter.gInst().notify(key, data);
  }

  static register(flag: boolean, key: MsgKey, handler: Listener, target?: object): void {
    MsgCenter.gInst().register(flag, key, handler, target);
  }

  static on(key: MsgKey, handler: Listener, target?: object): void {
    MsgCenter.gInst().on(key, handler, target);
  }

  static off(key: MsgKey, handler: Listener, target?: object): void {
    MsgCenter.gInst().off(key, handler, target);
  }

  on(key: MsgKey, handler: Listener, target?: object): void {
    this.#subscribe(key, { handler, target, once: false });
  }

  once(key: MsgKey, handler: Listener, target?: object): void {
    this.#subscribe(key, { handler, target, once: true });
  }

  off(key: MsgKey, handler: Listener, target?: object): void {
    this.#msgMap.get(key)?.delete(this.getMsgUniqueStr(handler, target));
  }

  offAll(key: MsgKey): void {
    this.#msgMap.delete(key);
  }

  /** `on` or `off` by the flag, so that screens write their listeners down once. */
  register(flag: boolean, key: MsgKey, handler: Listener, target?: object): void {
    if (flag) this.on(key, handler, target);
    else this.off(key, handler, target);
  }

  notify(key: MsgKey, data?: unknown): void {
    const subscriptions = this.#msgMap.get(key);
    if (!subscriptions) return;
    for (const [id, subscription] of [...subscriptions]) {
      if (subscriptions.get(id) !== subscription) continue;
      const { handler, target, once } = subscription;
      handler.call(target, data, handler, target, once);
      if (once) this.off(key, handler, target);
    }
  }

  /** Handler and target make a subscription; the same pair stands once. */
  getMsgUniqueStr(handler: Listener, target?: object): string {
    return `${ObjectUtils.getObjectUniqueId(handler)}_${ObjectUtils.getObjectUniqueId(target ?? this)}`;
  }

  #subscribe(key: MsgKey, subscription: Subscription): void {
    const id = this.getMsgUniqueStr(subscription.handler, subscription.target);
    const subscriptions = this.#msgMap.get(key) ?? new Map<string, Subscription>();
    this.#msgMap.set(key, subscriptions);
    if (!subscriptions.has(id)) subscriptions.set(id, subscription);
  }
}
