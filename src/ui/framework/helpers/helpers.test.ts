/*
 * Plays a user's touches and waits on a real sample button, and checks long presses, cool-downs
 * and the hiding of the battle layer. Each test starts with fresh screens, a new button on the
 * root view and an empty `heard`, into which the callbacks write what happened.
 */
import { User } from '@test/harness/User';
import { startScreens } from '@test/sampleScreens';
import { beforeEach, expect, test } from 'vitest';
import { Handler } from '@/core/utils/Handler';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { ViewMgr } from '../view/ViewMgr';
import { CDController } from './CDController';
import { LongPressHelper } from './LongPressHelper';
import { UIHiddenController } from './UIHiddenController';

const user = new User();
let views: ViewMgr;
let button: UIButton;
let heard: string[];

beforeEach(async () => {
  views = await startScreens();
  heard = [];
  button = UIRoot.gInst().view.addChild(UIPackages.gInst().create('Sample', 'CloseBt') as UIButton);
  button.title = '购买';
});

/**
 * Each call makes new callbacks, yet switching off works, because the registration's key holds the
 * code of the long-press callback and not its identity.
 */
function listen(on: boolean): void {
  LongPressHelper.register(
    on,
    button,
    () => heard.push('long'),
    () => heard.push('short'),
    views,
  );
}

// Just under and just over the default threshold of 1000 ms.
test.each([
  [990, 'short'],
  [1010, 'long'],
])('a touch of %i ms is %s', async (ms, kind) => {
  listen(true);
  // Registering again replaces the first listener, or the touch would be heard twice.
  listen(true);
  await user.hold(button, ms);
  expect(heard).toEqual([kind]);
});

test('a finger that leaves the button does nothing, and a removed listener hears nothing', async () => {
  listen(true);
  await user.drag(button, [200, 200]);
  listen(false);
  await user.tap(button);
  listen(true);
  LongPressHelper.clearEventsByTarget(button);
  await user.hold(button);
  expect(heard).toEqual([]);
});

test('a resting button counts down in its title and comes back', async () => {
  const end = () => Handler.create(heard, heard.push, ['end']);
  CDController.startCDOnce(button, 2, false, 'ss秒', end());
  const seen: string[] = [];
  // The title is read before each wait, so the first entry still has the plain title; the third
  // wait brings the tick that ends the rest.
  for (const _ of [1, 2, 3]) {
    seen.push(`${button.title} ${button.enabled}`);
    await user.wait(1);
  }
  expect(seen).toEqual(['购买 false', '2秒 false', '1秒 false']);
  expect([button.title, button.enabled, heard]).toEqual(['购买', true, ['end']]);
});

test('a second cool-down replaces the first, and one that is stopped tells nobody', async () => {
  CDController.startCDOnce(button, 5, false, 'ss秒', Handler.create(heard, heard.push, ['end']));
  await user.wait(1.1);
  // The first countdown has changed the title by now. Without a pattern the second one shows the
  // restored title throughout.
  CDController.startCDOnce(button, 1);
  // One second takes two ticks, one to show the count and one to end it.
  await user.wait(2.1);
  expect([button.title, button.enabled, heard]).toEqual(['购买', true, []]);
  CDController.startCDOnce(button);
  CDController.stopCDOnce(button);
  expect(button.enabled).toBe(true);
});

test('the battle runs on backstage and returns to its place', () => {
  const root = UIRoot.gInst().view;
  const place = root.getChildIndex(views.battleLayer);
  const hidden = views.battleLayer.node.getComponent(UIHiddenController);
  hidden?.hide();
  // The layer has no parent any more, so a second call changes nothing and the remembered parent
  // stays.
  hidden?.hide();
  root.addChildAt(button, 0);
  // Off the screen, but its node now hangs under an inactive place that still belongs to the
  // scene.
  expect([views.battleLayer.parent, views.battleLayer.node.inScene]).toEqual([null, true]);
  // Taken out again, since show() puts the layer back at a fixed index and not beside its former
  // neighbours.
  root.removeChild(button);
  hidden?.show();
  hidden?.show();
  expect([root.getChildIndex(views.battleLayer), hidden?.isHidden]).toEqual([place, false]);
});
