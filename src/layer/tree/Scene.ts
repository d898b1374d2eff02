/*
 * Drives the components of the tree from the clock's two phases. Nodes enter their components here
 * and take them out again. A newcomer waits among the unstarted until an update finds it enabled
 * and in the scene; it is started then, and can get its first update in that same frame.
 */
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
  /** Those that have not been in the scene yet. */
  #unstarted = new Set<NodeComponent>();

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
    // Looked at once, before `onLoad` runs: a frame method assigned there goes unnoticed if the
    // component had none before.
    if (!component.start && !component.update && !component.lateUpdate) return;
    this.#components.add(component);
    this.#unstarted.add(component);
  }

  leave(component: NodeComponent): void {
    this.#components.remove(component);
    this.#unstarted.delete(component);
  }

  #update(seconds: number): void {
    // A copy, so that components added by a `start` wait for the next frame.
    for (const component of [...this.#unstarted]) {
      // An earlier `start` in this loop may have removed it.
      if (!this.#unstarted.has(component) || !takesPart(component)) continue;
      this.#unstarted.delete(component);
      guarded(() => component.start?.());
    }
    this.#walk((component) => component.update?.(seconds));
  }

  #lateUpdate(seconds: number): void {
    this.#walk((component) => component.lateUpdate?.(seconds));
  }

  #walk(visit: (component: NodeComponent) => void): void {
    this.#components.walk((component) => {
      // One added during an update would otherwise get `lateUpdate` before its `start`.
      if (!this.#unstarted.has(component) && takesPart(component)) guarded(() => visit(component));
    });
  }
}

function takesPart({ enabled, node }: NodeComponent): boolean {
  return enabled && node.inScene;
}
