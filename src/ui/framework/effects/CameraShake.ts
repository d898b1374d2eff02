import { Singleton } from '@/layer/run';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { SceneNode } from '@/layer/tree/SceneNode';
import { Shake } from './Shake';
import { ShakeParam } from './ShakeParam';

/** The component that was loaded last answers the calls to the class. */
class Current extends Singleton {
  shake: CameraShake | null = null;
}

/** Shakes a camera. Several shakes run side by side. */
export class CameraShake extends NodeComponent {
  /** The camera's node; its own when there is none. */
  camera: SceneNode | null = null;
  shakeParam = new ShakeParam();
  #shakes: Shake[] = [];
  #isCancelling = false;

  static shake(params?: Partial<ShakeParam>): void {
    Current.gInst().shake?.doShake(params);
  }

  static cancelShake(seconds = 0): void {
    Current.gInst().shake?.doCancelShake(seconds);
  }

  get isShaking(): boolean {
    return this.#shakes.length > 0;
  }

  get isCancelling(): boolean {
    return this.#isCancelling;
  }

  override onLoad(): void {
    Current.gInst().shake = this;
  }

  override lateUpdate(seconds: number): void {
    for (const shake of this.#shakes.toReversed()) this.#update(shake, seconds);
  }

  doShake(params: Partial<ShakeParam> = this.shakeParam): void {
    if (!this.#isCancelling) this.#shakes.push(new Shake(new ShakeParam().copy(params)));
  }

  /** Lets the shakes die down within the time; without one they end at once, and tell nobody. */
  doCancelShake(seconds = 0): void {
    if (!this.isShaking || this.#isCancelling) return;
    if (seconds > 0) {
      this.#isCancelling = true;
      for (const { param } of this.#shakes) param.decay = param.distance / seconds;
    } else {
      for (const { shakePosition } of this.#shakes) this.#move(-shakePosition.x, -shakePosition.y);
      this.#shakes = [];
    }
  }

  #update(shake: Shake, seconds: number): void {
    shake.swing(seconds);
    if (this.#isCancelling) {
      shake.fade(seconds);
      if (shake.isOver) this.#isCancelling = false;
    } else shake.tire();
    this.#move(shake.shakePosition.x, shake.shakePosition.y);
    if (shake.isOver) this.#end(shake);
  }

  #end(shake: Shake): void {
    shake.param.onShakeCompleteEvent?.();
    this.#shakes = this.#shakes.filter((one) => one !== shake);
    if (this.isShaking) return;
    console.log('CameraShake-> 所有震动结束');
    (this.camera ?? this.node).y = 0;
  }

  #move(x: number, y: number): void {
    const camera = this.camera ?? this.node;
    camera.x += x;
    camera.y += y;
  }
}
