import { NodeComponent } from '@/layer/tree/NodeComponent';
import { Scene } from '@/layer/tree/Scene';
import type { UIComponent } from '@/layer/tree/UIComponent';

/** Above the background and the idle map. */
const PLACE_ON_ROOT = 2;

/** Takes the battle's layer off the screen, where the battle runs on unseen, and brings it back. */
export class UIHiddenController extends NodeComponent {
  /** What the node belongs to. */
  layer!: UIComponent;
  #parent: UIComponent | null = null;

  get isHidden(): boolean {
    return this.#parent !== null;
  }

  hide(): void {
    if (!this.layer.parent) return;
    this.#parent = this.layer.parent;
    this.layer.removeFromParent();
    const backstage = Scene.gInst().place('LogicRoot');
    backstage.active = false;
    backstage.addChild(this.node);
  }

  show(): void {
    this.#parent?.addChildAt(this.layer, PLACE_ON_ROOT);
    this.#parent = null;
  }
}
