import { NodeComponent } from '../tree/NodeComponent';
import type { SceneNode } from '../tree/SceneNode';
import type { Transition } from './Transition';

/** Plays a transition again and again while it can be seen. */
export class AutoPlay extends NodeComponent {
  transition: Transition | null = null;

  override update(): void {
    if (this.transition && !this.transition.playing && this.#isSeen()) this.transition.play();
  }

  #isSeen(): boolean {
    for (let up: SceneNode | null = this.node; up; up = up.parent) if (!up.active) return false;
    return true;
  }
}
