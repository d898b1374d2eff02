/*
 * Moves the battle camera by tweens, sends nodes flying along a curve and passes shakes on. The
 * singleton makes its own camera under the canvas and tweens two targets for it: the component for
 * the height it sees, and its node for the place. Stopping an effect therefore has to reach both.
 * Shakes go another way, through the CameraShake component that was loaded last.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { MathUtils } from '@/core/utils/MathUtils';
import { Singleton } from '@/layer/run';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import { stopTweens, tween } from '@/layer/tween/tween';
import { BattleCamera } from './BattleCamera';
import { CameraShake } from './CameraShake';
import type { ShakeParam } from './ShakeParam';

const ZOOM_SECONDS = 0.5;
const STRETCH_PAUSE = 0.6;
/**
 * Each swing keeps 0.4 of the distance, so the four swings reach 10, 4, 1.6 and 0.64 up and down,
 * and 0.3 of that sideways.
 */
const SHAKE: Partial<ShakeParam> = {
  numberOfShakes: 4,
  shakeAmount: { x: 0.3, y: 1 },
  distance: 10,
  speed: 30,
  decay: 0.6,
};

/** Moves of the camera in battles, and things that fly. */
export class EffectManager extends Singleton {
  readonly camera: BattleCamera;

  constructor() {
    super();
    const node = new SceneNode('Camera');
    Scene.gInst().place('Canvas').addChild(node);
    this.camera = node.addComponent(BattleCamera);
  }

  /** Zooms in by so much of the height that it sees, and back. */
  cameraStretch(camera: BattleCamera, seconds: number, delta: number, done: () => void): void {
    tween(camera)
      .by({ orthoHeight: -delta }, seconds, 'cubicIn')
      .wait(STRETCH_PAUSE)
      .by({ orthoHeight: delta }, seconds, 'cubicOut')
      .onComplete(done);
  }

  /**
   * Fields left out of `params` take the defaults of ShakeParam, not those of SHAKE.
   */
  sharke(params: Partial<ShakeParam> = SHAKE): void {
    CameraShake.shake(params);
  }

  /** Flies to another node in an arc that begins away from it. */
  flyTo(
    destination: SceneNode,
    mover: SceneNode,
    done: () => void,
    duration = 0.4,
    offsetX = 100,
    offsetY = 100,
  ): void {
    const from = mover.worldPosition;
    // Flying from x 300 to x 100, the control point lies at 400, on the far side of the start.
    const away = from.x > destination.worldPosition.x ? offsetX : -offsetX;
    const control = { x: from.x + away, y: from.y - offsetY };
    tween(mover)
      .to({ scaleX: 1, scaleY: 1 }, duration, 'quartIn')
      .onUpdate((share) => {
        // Read at each update, so that the flight follows a destination that moves.
        const { worldPosition } = destination;
        mover.worldPosition = MathUtils.bessel2eLevel(share, mover.worldPosition, control, worldPosition);
      })
      .onComplete(done);
  }

  /** Zooms by so many percent, moves aside, holds and comes back. */
  cameraEff(holdSeconds: number, zoomPercent: number, panX = 0, panY = 0, done?: () => void): void {
    const { globalSpeed } = LoginParams.gInst();
    const lead = ZOOM_SECONDS / globalSpeed;
    const hold = holdSeconds / globalSpeed;
    // At a height of 640, 150 percent gives 320, so the camera then sees half as much. Below 100
    // the sign turns and it zooms out.
    const zoom = this.camera.orthoHeight * (zoomPercent / 100 - 1);
    tween(this.camera)
      .by({ orthoHeight: -zoom }, lead, 'cubicIn')
      .wait(hold)
      .by({ orthoHeight: zoom }, ZOOM_SECONDS, 'cubicOut')
      .onComplete(() => done?.());
    // The way back takes `lead` here but ZOOM_SECONDS for the zoom, so at double speed the pan is
    // home first. `done` waits for the zoom.
    if (!panX && !panY) return;
    tween(this.camera.node).by({ x: panX, y: -panY }, lead).wait(hold).by({ x: -panX, y: panY }, lead);
  }

  stopCameraEff(): void {
    // Tweens stop before the reset, or they would go on moving the camera away from rest.
    stopTweens(this.camera);
    stopTweens(this.camera.node);
    this.camera.reset();
  }
}
