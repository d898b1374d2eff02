/*
 * Sends clicks straight to UI objects and checks both ways of listening: plain registration, and
 * button handlers kept by name.
 */
import { expect, test, vi } from 'vitest';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIObject } from '@/layer/tree/UIObject';
import { EventUtil } from './EventUtil';

function button(name: string): UIObject {
  return Object.assign(new UIObject(), { name });
}

function click(target: UIObject): void {
  target._receive(new UIEvent(UIEvent.CLICK, target, target.node));
}

test('the same call with another flag ends the listening', () => {
  const [target, owner, handler] = [button('close'), {}, vi.fn()];
  // Registered twice, yet one click must give one call, and one removal must end it.
  for (const on of [true, true]) EventUtil.register(on, target, EventUtil.TOUCH, handler, owner);
  click(target);
  EventUtil.register(false, target, EventUtil.TOUCH, handler, owner);
  EventUtil.register(false, undefined, EventUtil.TOUCH, handler, owner);
  click(target);
  expect(handler).toHaveBeenCalledOnce();
});

test('a button hands its arguments to its one handler; the latest of a name answers', () => {
  const events = EventUtil.gInst();
  const [former, latest, owner, handler] = [button('draw'), button('draw'), {}, vi.fn()];
  events.addButtonEvent(true, former, EventUtil.TOUCH, handler, owner, 1);
  events.addButtonEvent(true, latest, EventUtil.TOUCH, handler, owner, 10);
  click(former);
  // The former button still listens, but the entry under its name now belongs to the latest, so
  // its click is dropped.
  expect(handler).not.toHaveBeenCalled();
  // Switching off the former must leave that entry alone, or the next click would find no handler.
  events.addButtonEvent(false, former, EventUtil.TOUCH, handler, owner);
  click(latest);
  expect(handler.mock.calls).toEqual([[expect.any(UIEvent), 10]]);
  events.addButtonEvent(false, latest, EventUtil.TOUCH, handler, owner);
  click(latest);
  expect(handler).toHaveBeenCalledOnce();
});
