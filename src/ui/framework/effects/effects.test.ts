import { pass } from '@test/pass';
import { expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { Utils2 } from '@/core/utils/Utils2';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import { UIObject } from '@/layer/tree/UIObject';
import { BattleCamera } from './BattleCamera';
import { CameraShake } from './CameraShake';
import { EffectManager } from './EffectManager';
import { GMTweenUtil } from './GMTweenUtil';
import { PlayerActionShadow } from './PlayerActionShadow';
import { ShakeParam } from './ShakeParam';

const RESTING = 640;

test('the camera zooms in at the speed of the battle and back at its own', async () => {
  LoginParams.gInst().globalSpeed = 2;
  const { camera } = EffectManager.gInst();
  const done = vi.fn();
  EffectManager.gInst().cameraEff(1, 150, 30, 10, done);
  await pass(250);
  expect([camera.orthoHeight, camera.node.x, camera.node.y].map(Math.round)).toEqual([RESTING / 2, 30, -10]);
  await pass(990);
  expect(done).not.toHaveBeenCalled();
  await pass(20);
  expect(done).toHaveBeenCalledOnce();
  expect([camera.orthoHeight, camera.node.x, camera.node.y].map(Math.round)).toEqual([RESTING, 0, 0]);
});

test('a camera effect that is stopped leaves no trace and tells nobody', async () => {
  const effects = EffectManager.gInst();
  const done = vi.fn();
  effects.cameraEff(1, 150, 30, 10, done);
  await pass(300);
  effects.stopCameraEff();
  await pass(3000);
  const { orthoHeight, node } = effects.camera;
  expect([orthoHeight, node.x, node.y]).toEqual([RESTING, 0, 0]);
  expect(done).not.toHaveBeenCalled();
});

test('what one camera shows at a point, another shows elsewhere', () => {
  const [a, b] = [new SceneNode().addComponent(BattleCamera), new SceneNode().addComponent(BattleCamera)];
  Object.assign(b.node, { x: 100, y: 0 });
  b.orthoHeight = RESTING / 2;
  const corner = Utils2.worldPositionCameraAToCameraB({ x: 720, y: 1280 }, a, b);
  expect(corner).toEqual({ x: 360 + 100 + 180, y: 640 + 320 });
});

test('a shake ends by itself with the camera level, or dies down when it is cancelled', async () => {
  const node = new SceneNode();
  Scene.gInst().node.addChild(node);
  const shake = node.addComponent(CameraShake);
  const onShakeCompleteEvent = vi.fn();
  CameraShake.shake(new ShakeParam().copy({ onShakeCompleteEvent }));
  await pass(30);
  expect(node.y).not.toBe(0);
  await pass(300);
  expect([shake.isShaking, node.y]).toEqual([false, 0]);
  shake.doShake({ numberOfShakes: 1000 });
  CameraShake.cancelShake(0.2);
  shake.doShake({ onShakeCompleteEvent });
  await pass(250);
  expect([shake.isShaking, shake.isCancelling]).toEqual([false, false]);
  expect(onShakeCompleteEvent).toHaveBeenCalledOnce();
});

test('tweens are stopped alone or with all of their type, and complete no more', async () => {
  const [target, alone] = [new UIObject(), new UIObject()];
  const [battle, other] = [vi.fn(), vi.fn()];
  GMTweenUtil.moveTo(target, { to: { x: 60, y: 0 }, time: 1, tweenType: 'Battle', onComplete: battle });
  GMTweenUtil.alphaTo(target, { from: 1, to: 0, time: 1, tweenType: 'Battle', onComplete: other });
  const moving = GMTweenUtil.to(alone, { x: 80, y: 0, time: 1, onComplete: battle });
  await pass(500);
  GMTweenUtil.clearAllTween('Battle');
  GMTweenUtil.clearTween(moving);
  await pass(600);
  expect([Math.round(target.x), target.alpha, Math.round(alone.x)]).toEqual([30, 0, 40]);
  expect([battle, other].map((done) => done.mock.calls.length)).toEqual([0, 1]);
});

test('the end is told although the object has gone', async () => {
  const target = new UIObject();
  const onComplete = vi.fn();
  GMTweenUtil.moveToX(target, { to: 60, time: 0.1, onComplete });
  target.dispose();
  await pass(150);
  expect(onComplete).toHaveBeenCalledOnce();
});

test('a moving figure leaves copies that fade', async () => {
  const figure = new SceneNode('hero');
  Scene.gInst().node.addChild(figure);
  figure.addComponent(Skeleton);
  const trail = figure.addComponent(PlayerActionShadow);
  for (let step = 0; step < 9; step++) {
    figure.x += 60;
    await pass(20);
  }
  const copies = () => trail.shadowContainer.children;
  expect(copies().length).toBe(trail.maxShadows);
  expect(trail.shadowContainer.childIndex).toBeLessThan(figure.childIndex);
  await pass(750);
  expect(copies().at(-1)?.getComponent(Skeleton)?.body.alpha).toBeCloseTo(100 / 255, 1);
  await pass(1000);
  expect(copies()).toEqual([]);
});
