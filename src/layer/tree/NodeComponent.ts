import type { SceneNode } from './SceneNode';

/** Behaviour hung on a node. It runs while it is enabled and its node stands in the scene. */
export abstract class NodeComponent {
  /** Set before `onLoad`. */
  node!: SceneNode;
  #enabled = true;

  onLoad?(): void;
  start?(): void;
  update?(seconds: number): void;
  lateUpdate?(seconds: number): void;
  onEnable?(): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(value: boolean) {
    if (value === this.#enabled) return;
    this.#enabled = value;
    if (value) this.onEnable?.();
    else this.onDisable?.();
  }

  /** Leaves the node, which stays. */
  destroy(): void {
    this.node.removeComponent(this);
  }
}
