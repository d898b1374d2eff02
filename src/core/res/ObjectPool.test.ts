/*
 * Checks `ObjectPool` through a small subclass with room for two, using objects that really sit on
 * a component.
 */
import { expect, test } from 'vitest';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIObject } from '@/layer/tree/UIObject';
import { ObjectPool } from './ObjectPool';

class Pool extends ObjectPool<UIObject> {
  protected override maxSize = 2;

  protected override make(): UIObject {
    return new UIObject();
  }
}

// Of three recycled objects the third finds the pool full and is disposed. `get` then takes the
// first out, so `clear` reaches the second alone.
test('objects leave the screen and come again, the oldest first; those beyond the limit end', () => {
  const pool = Pool.gInst();
  const screen = new UIComponent();
  const objects = [1, 2, 3].map(() => screen.addChild(pool.get()));
  const [first, second, third] = objects;
  for (const object of objects) pool.recycle(object);
  expect([screen.numChildren, third?.disposed]).toEqual([0, true]);
  expect(pool.get()).toBe(first);
  pool.clear();
  expect([first?.disposed, second?.disposed]).toEqual([false, true]);
  expect(pool.get()).not.toBe(second);
});
