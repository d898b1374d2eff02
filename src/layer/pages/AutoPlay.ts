import { isShown } from '../tree/isShown';
import { NodeComponent } from '../tree/NodeComponent';
import type { Transition } from './Transition';

/** Plays a transition again and again while it can be seen. */
export class AutoPlay extends NodeComponent {
  transition: Transition | null = null;

  override update(): void {
    if (this.transition && !this.transition.playing && isShown(this.node.container)) this.transition.play();
  }
}
