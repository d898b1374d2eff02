/*
 * Opens the openings of this share twice in one game and checks that what was disposed in the
 * first round can be garbage collected after the second. During the first round `dispose` is
 * wrapped to note each object's path beside a weak reference. Whatever still dereferences after
 * the forced collection is reported by its path.
 */
import { setImmediate } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, onTestFinished, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { UIObject } from '@/layer/tree/UIObject';
import { startRichly } from './beginRichly';
import { open, ownOpenings, REAL } from './openings';

const DESTROYED_SECONDS = 3;

setFlagsFromString('--expose-gc');
/**
 * The flag has to be set before this context is made, since it exposes `gc` only to contexts
 * created afterwards.
 */
const collectGarbage: () => void = runInNewContext('gc');

interface Disposed {
  /** As "FriendView.rightBtn.redImg". */
  readonly way: string;
  readonly object: WeakRef<UIObject>;
}

/** A phone kills a page that grows. Something may know the latest of its kind, so each screen opens twice. */
test('nothing is left of a screen that was closed long ago', async () => {
  const game = await startRichly();
  MainManager.gInst().destroyTime = 0;
  const openAll = async () => {
    for (const opening of ownOpenings.filter((name) => !name.endsWith(REAL))) await open(game, opening);
    await game.wait(DESTROYED_SECONDS);
  };
  const disposed = await disposedDuring(openAll);
  await openAll();
  game.errors.length = 0;
  // What was logged is kept by its spy.
  vi.clearAllMocks();
  // Until then weak references are strong ones.
  await setImmediate();
  collectGarbage();
  const left = disposed.filter(({ object }) => object.deref());
  expect(left.map(({ way }) => way)).toEqual([]);
});

async function disposedDuring(play: () => Promise<void>): Promise<Disposed[]> {
  const disposed: Disposed[] = [];
  const { dispose } = UIObject.prototype;
  const restore = () => {
    UIObject.prototype.dispose = dispose;
  };
  // If the play throws, the restore below is skipped, so it is registered here too; running it
  // twice merely assigns the same method again.
  onTestFinished(restore);
  UIObject.prototype.dispose = function () {
    // The way is built from the parents, so it is read before the real `dispose` runs.
    if (!this.disposed) disposed.push({ way: wayTo(this), object: new WeakRef(this) });
    dispose.call(this);
  };
  await play();
  restore();
  return disposed;
}

function wayTo(object: UIObject): string {
  const { name } = object.constructor;
  return object.parent ? `${wayTo(object.parent)}.${object.name || name}` : name;
}
