/*
 * Runs camera effects and shakes against passing time and compares the camera with its resting
 * state. The effects come from the shared EffectManager, so each test has to leave its camera at
 * rest for the next one. The shake test loads a CameraShake on a node of its own, which then
 * answers the static calls.
 */
import { pass } from '@test/pass';
import { expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import { CameraShake } from './CameraShake';
import { EffectManager } from './EffectManager';
import { ShakeParam } from './ShakeParam';

/**
 * Half of the view's height, which is what the camera sees at rest.
 */
const RESTING = 640;

test('the camera zooms in at the speed of the battle and back at its own', async () => {
  LoginParams.gInst().globalSpeed = 2;
  const { camera } = EffectManager.gInst();
  const done = vi.fn();
  EffectManager.gInst().cameraEff(1, 150, 30, 10, done);
  await pass(250);
  expect([camera.orthoHeight, camera.node.x, camera.node.y].map(Math.round)).toEqual([RESTING / 2, 30, -10]);
  // The effect lasts 0.25 s in, 1 / 2 s of hold and 0.5 s back, 1.25 s in all: 1240 ms falls just
  // short of it and 1260 ms just past.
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

test('a shake ends by itself with the camera level, or dies down when it is cancelled', async () => {
  const node = new SceneNode();
  Scene.gInst().node.addChild(node);
  const shake = node.addComponent(CameraShake);
  const onShakeCompleteEvent = vi.fn();
  CameraShake.shake(new ShakeParam().copy({ onShakeCompleteEvent }));
  await pass(30);
  expect(node.y).not.toBe(0);
  // Two swings at 100 radians a second take about 0.13 s, well within this wait.
  await pass(300);
  expect([shake.isShaking, node.y]).toEqual([false, 0]);
  shake.doShake({ numberOfShakes: 1000 });
  // The distance of 10 now shrinks by 50 a second and is used up after 0.2 s, however many swings
  // are left.
  CameraShake.cancelShake(0.2);
  // Refused while the cancelling lasts, so its callback adds no second call.
  shake.doShake({ onShakeCompleteEvent });
  await pass(250);
  expect([shake.isShaking, shake.isCancelling]).toEqual([false, false]);
  expect(onShakeCompleteEvent).toHaveBeenCalledOnce();
});
