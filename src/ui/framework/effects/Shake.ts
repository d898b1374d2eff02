import type { PointData } from 'pixi.js';
import { Random } from '@/layer/Random';
import type { ShakeParam } from './ShakeParam';

/** A shake under way. */
export class Shake {
  /** What it has added to the camera's place in this frame. */
  shakePosition: PointData = { x: 0, y: 0 };
  #timer = 0;
  readonly #seed: PointData;

  constructor(readonly param: ShakeParam) {
    this.#seed = { x: this.#sign(), y: this.#sign() };
  }

  get isOver(): boolean {
    return this.param.numberOfShakes <= 0;
  }

  swing(seconds: number): void {
    const { speed, shakeAmount, distance } = this.param;
    this.#timer += seconds;
    const phase = this.#timer * speed;
    this.shakePosition = {
      x: this.#seed.x * Math.sin(phase) * shakeAmount.x * distance,
      y: this.#seed.y * Math.cos(phase) * shakeAmount.y * distance,
    };
  }

  /** Ends a swing when it has come round. */
  tire(): void {
    const { param } = this;
    if (this.#timer * param.speed <= 2 * Math.PI) return;
    this.#timer = 0;
    param.distance *= 1 - Math.min(1, Math.max(0, param.decay));
    param.numberOfShakes--;
  }

  /** Loses its distance evenly with the time. */
  fade(seconds: number): void {
    const { param } = this;
    param.distance -= param.decay * seconds;
    if (param.distance <= 0) param.numberOfShakes = 0;
  }

  #sign(): number {
    return this.param.randomSign && Random.gInst().next() < 0.5 ? -1 : 1;
  }
}
