/*
 * Checks the spine displays against small made-up tables: which path a request leads to, when
 * callbacks run, how long a skeleton stays cached and what a pooled effect forgets. Before each
 * test the widgets start afresh with a short release delay, so that kept can wait it out and see
 * which skeletons remain. Requests finish asynchronously, hence the pass after them; answers for a
 * figure that stands already come without one.
 */
import { pass } from '@test/pass';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { UIRoot } from '@/layer/stage/UIRoot';
import { flash } from '@/ui/figures/effects';
import { SpineCom } from './SpineCom';
import { SpineEffComp } from './SpineEffComp';
import { UIRoleSpine } from './UIRoleSpine';

const PLAYER = 1001;
const DANCER = 3001;
const RUNNER = 3002;
const DESTROY_MS = 1000;

beforeEach(async () => {
  await startWidgets({
    yishou_209: [
      { ID: 1, model: DANCER, lihui: DANCER, effect: 204 },
      { ID: 2, model: RUNNER, lihui: RUNNER },
    ],
    yspf_209: [{ ID: 11, model1: PLAYER, model2: DANCER, model3: RUNNER, lh: RUNNER, effect: 131 }],
    yshx_209: [{ ID: RUNNER, hx: 1 }],
  });
  MainManager.gInst().destroyTime = DESTROY_MS;
});

/** Which of the skeletons are still there when all that nobody shows is released. */
async function kept(...paths: string[]): Promise<string[]> {
  const { spineManager } = MainManager.gInst();
  // The extra 100 ms carry the clock past the 1000 ms release delay before clearSpine runs.
  await pass(DESTROY_MS + 100);
  spineManager.clearSpine();
  return paths.filter((path) => spineManager.getSkeletonData(path));
}

test.each([
  ['a pet', { id: 1 }, `Monster/${DANCER}`],
  ['a pet in a grown skin', { id: 1, skinId: 11, skinStar: 3 }, `Monster/${DANCER}`],
  ['the player, who is no pet', { id: PLAYER }, `Monster/${PLAYER}`],
])('shows the model of %s', async (_, options, path) => {
  const display = UIRoleSpine.createInstance();
  display.setData(options);
  await pass();
  expect([display.pathUrl, display.skeleton.playing()]).toEqual([path, 'Idle']);
});

test('shows what was asked for last, and answers at once when it stands already', async () => {
  const display = UIRoleSpine.createInstance();
  const [first, second, again] = [vi.fn(), vi.fn(), vi.fn()];
  display.setLiHui({ id: 1, onComplete: first });
  display.setLiHui({ id: 2, onComplete: second });
  await pass();
  // The second request changed pathUrl before the first load was handled, so the first is dropped
  // together with its callback.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  expect(display.pathUrl).toBe(`lihui_hx/${RUNNER}`);
  display.setLiHui({ id: 2, onComplete: again });
  // No pass is needed here: the path is already shown, so the callback runs within setLiHui.
  expect(again).toHaveBeenCalledOnce();
});

test('a skeleton is held as long as it is shown, also while its successor is on the way', async () => {
  const display = UIRoleSpine.createInstance();
  const paths = [PLAYER, DANCER].map((id) => `Monster/${id}`);
  display.setModel({ id: PLAYER });
  await pass();
  expect(await kept(...paths)).toEqual([paths[0]]);
  display.setModel({ id: DANCER });
  // Withdrawn on the way: removeModel gives back the player's skeleton and empties pathUrl, so the
  // dancer's first load counts no use.
  display.removeModel();
  await pass();
  display.setModel({ id: DANCER });
  await pass();
  expect(await kept(...paths)).toEqual([paths[1]]);
  // The dancer was asked for twice but counted once, so this one release is enough to free it.
  display.dispose();
  expect(await kept(...paths)).toEqual([]);
});

test.each([
  ['with its aura', { id: 1 }, 'UI/204'],
  ['without the aura', { id: 1, isShowEff: false }, ''],
  ['that has no aura', { id: 2 }, ''],
  ['in a skin', { id: 1, skinId: 11 }, 'UI/131'],
])('shows a portrait %s', async (_, options, aura) => {
  const display = SpineCom.createInstance();
  display.setData(options);
  await pass();
  expect([display.effComp.pathUrl, display.effComp.visible]).toEqual([aura, aura !== '']);
});

test('an effect that has ended tells so and returns to its pool, where it forgets who listened', async () => {
  const told = vi.fn();
  // It needs a parent, because removeEff returns before the pool when there is none.
  const effect = UIRoot.gInst().view.addChild(SpineEffComp.createInstance());
  effect.spineCompleteCb = told;
  const loaded = { skeletonData: new SkeletonData(flash('battle/hit')), url: 'buff/1', isLoop: false };
  effect.setSkeleData(loaded);
  effect.setAniScale(2, 2);
  await pass(1000);
  expect(told).toHaveBeenCalledExactlyOnceWith('Idle');
  expect(SpineEffComp.createInstance()).toBe(effect);
  expect(effect.skeleton.body.scale.x).toBe(1);
  effect.setSkeleData(loaded);
  await pass(1000);
  // Pooling cleared spineCompleteCb and nobody set it again, so the count stays at 1.
  expect(told).toHaveBeenCalledOnce();
});
