/** How a camera shakes. */
export class ShakeParam {
  /** Whole swings before it ends. */
  numberOfShakes = 2;
  /** A factor for each direction. */
  shakeAmount = { x: 1, y: 1 };
  distance = 10;
  /** Radians a second. */
  speed = 100;
  /** The share of the distance that each swing loses. */
  decay = 0.2;
  /** Each direction begins to either side. */
  randomSign = true;
  onShakeCompleteEvent: (() => void) | null = null;

  copy(other: Partial<ShakeParam>): this {
    return Object.assign(this, other);
  }
}
