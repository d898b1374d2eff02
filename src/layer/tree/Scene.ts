import { guarded } from '../guarded';
import { Roster } from '../Roster';
import { Singleton } from '../run';
import { Clock, Phase } from '../time/Clock';
import type { NodeComponent } from './NodeComponent';
import { SceneNode } from './SceneNode';

/** The top of the tree, and what drives the components of its nodes. */
export class Scene extends Singleton {
  readonly node = new SceneNode('Scene');
  /** In design units. */
  width = 720;
  height = 1280;
  #components = new Roster<NodeComponent>();
  #started = new WeakSet<NodeComponent>();

  constructor() {
    super();
    const clock = Clock.gInst();
    clock.onFrame(Phase.Update, (seconds) => this.#update(seconds));
    clock.onFrame(Phase.LateUpdate, (seconds) => this.#lateUpdate(seconds));
  }

  /** The node of that name directly under the scene, made on first use. */
  place(name: string): SceneNode {
    const known = this.node.children.find((node) => node.name === name);
    if (known) return known;
    const made = new SceneNode(name);
    this.node.addChild(made);
    return made;
  }

  join(component: NodeComponent): void {
    if (component.start || component.update || component.lateUpdate) this.#components.add(component);
  }

  leave(component: NodeComponent): void {
    this.#components.remove(component);
  }

  #update(seconds: number): void {
    this.#walk((component) => {
      if (this.#started.has(component)) return;
      this.#started.add(component);
      component.start?.();
    });
    this.#walk((component) => {
      if (this.#started.has(component)) component.update?.(seconds);
    });
  }

  #lateUpdate(seconds: number): void {
    this.#walk((component) => {
      if (this.#started.has(component)) component.lateUpdate?.(seconds);
    });
  }

  #walk(visit: (component: NodeComponent) => void): void {
    this.#components.walk((component) => {
      if (component.enabled && component.node.inScene) guarded(() => visit(component));
    });
  }
}
