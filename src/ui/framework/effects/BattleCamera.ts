import type { PointData } from 'pixi.js';
import { UIEvent } from '@/layer/events/UIEvent';
import { film } from '@/layer/stage/film';
import { UIRoot } from '@/layer/stage/UIRoot';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { UIObject } from '@/layer/tree/UIObject';

/** Films the field of battles alone, so that names stay readable and buttons under the finger. */
export class BattleCamera extends NodeComponent {
  /** What it films: at rest it is where its layout has it. */
  scene: UIObject | null = null;
  /** Half of the height that it sees. */
  orthoHeight = restingHeight();
  #wasResting = true;

  override onLoad(): void {
    UIRoot.gInst().view.on(UIEvent.SIZE_CHANGED, this.reset, this);
  }

  override lateUpdate(): void {
    const isResting = this.orthoHeight === restingHeight() && !this.node.x && !this.node.y;
    if (!isResting || !this.#wasResting) this.#film();
    this.#wasResting = isResting;
  }

  /** Where a point of the world lies on the screen, from its middle, in halves of its height. */
  toScreen({ x, y }: PointData): PointData {
    const middle = this.#middle;
    return { x: (x - middle.x) / this.orthoHeight, y: (y - middle.y) / this.orthoHeight };
  }

  /** The point of the world that lies there on the screen. */
  fromScreen({ x, y }: PointData): PointData {
    const middle = this.#middle;
    return { x: middle.x + x * this.orthoHeight, y: middle.y + y * this.orthoHeight };
  }

  reset(): void {
    this.orthoHeight = restingHeight();
    this.node.x = 0;
    this.node.y = 0;
  }

  get #middle(): PointData {
    const { width, height } = UIRoot.gInst().view;
    return { x: width / 2 + this.node.x, y: height / 2 + this.node.y };
  }

  #film(): void {
    const { x, y } = this.#middle;
    const middle = this.scene?.parent?.fromRoot({ x, y: UIRoot.gInst().view.height - y });
    if (!this.scene || !middle) return;
    const { laidOut } = this.scene;
    film(this.scene, { x: middle.x - laidOut.x, y: middle.y - laidOut.y }, this.orthoHeight);
  }
}

function restingHeight(): number {
  return UIRoot.gInst().view.height / 2;
}
