import type { Listener } from '@/layer/events/Emitter';
import { UIEvent, type UIListener } from '@/layer/events/UIEvent';
import { Singleton } from '@/layer/run';
import type { UIObject } from '@/layer/tree/UIObject';

interface ClickEntry {
  readonly button: UIObject;
  readonly handler: Listener;
  readonly owner: unknown;
  readonly args: readonly unknown[];
}

/** How screens begin and end to listen: with the same call and another flag. */
export class EventUtil extends Singleton {
  static readonly TOUCH = UIEvent.CLICK;
  static readonly LINK = UIEvent.LINK;

  /** By the button's name: the latest button of a name is the one that answers. */
  #clicks = new Map<string, ClickEntry>();

  static register<Type extends string>(
    on: boolean,
    object: UIObject | null | undefined,
    type: Type,
    handler: UIListener<Type>,
    owner?: unknown,
  ): void {
    if (on) object?.on(type, handler, owner);
    else object?.off(type, handler, owner);
  }

  /** Gives a button its one click handler, which gets the event and the arguments. */
  addButtonEvent(
    on: boolean,
    button: UIObject | null | undefined,
    type: string,
    handler: Listener,
    owner: unknown,
    ...args: unknown[]
  ): void {
    if (!button?.name) return;
    button.clearClick();
    EventUtil.register(on, button, type, this.onButtonClick, this);
    if (on) this.#clicks.set(button.name, { button, handler, owner, args });
    else if (this.#clicks.get(button.name)?.button === button) this.#clicks.delete(button.name);
  }

  onButtonClick(event: UIEvent): void {
    const entry = this.#clicks.get(event.currentTarget?.name ?? '');
    if (!entry || event.target !== entry.button.node) return;
    try {
      entry.handler.call(entry.owner, event, ...entry.args);
    } catch (error) {
      console.error(`事件${entry.button.name}执行错误`, error);
    }
  }
}
