import { Matrix } from 'pixi.js';
import type { Bone } from './SkeletonData';

const DEGREE = Math.PI / 180;

/** A bone at one moment: what animations make of it, and how it is drawn because of that. */
export class BonePose {
  x = 0;
  y = 0;
  rotation = 0;
  scaleX = 1;
  scaleY = 1;
  alpha = 0;
  redness = 0;
  isSeen = true;

  /** Counted from the feet of the figure. */
  readonly matrix = new Matrix();
  /** Together with those that it hangs on. */
  opacity = 1;
  red = 0;

  readonly #x: number;
  readonly #y: number;

  constructor(
    private readonly bone: Bone,
    private readonly parent: BonePose | null,
  ) {
    const [parentX, parentY] = parent?.bone.at ?? [0, 0];
    this.#x = bone.at[0] - parentX;
    this.#y = bone.at[1] - parentY;
  }

  get isWhole(): boolean {
    return this.bone.isWhole === true;
  }

  rest(): void {
    this.x = 0;
    this.y = 0;
    this.rotation = 0;
    this.scaleX = 1;
    this.scaleY = 1;
    this.alpha = 0;
    this.redness = 0;
    this.isSeen = true;
  }

  place(): void {
    const { bone, parent, matrix } = this;
    const angle = ((bone.rotation ?? 0) + this.rotation) * DEGREE;
    const scaleX = this.scaleX * (bone.scale?.[0] ?? 1);
    const scaleY = this.scaleY * (bone.scale?.[1] ?? 1);
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    matrix.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, this.#x + this.x, this.#y + this.y);
    if (parent) matrix.prepend(parent.matrix);
    const own = this.isSeen ? Math.min(1, Math.max(0, (bone.alpha ?? 1) + this.alpha)) : 0;
    this.opacity = own * (!parent || parent.isWhole ? 1 : parent.opacity);
    this.red = Math.max(this.redness, parent?.red ?? 0);
  }
}
