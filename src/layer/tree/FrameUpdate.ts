import { NodeComponent } from './NodeComponent';
import type { UIComponent } from './UIComponent';

/** Hands the frames on the stage to a component that asks for them. */
export class FrameUpdate extends NodeComponent {
  owner: UIComponent | null = null;

  override update(seconds: number): void {
    this.owner?.onUpdate?.(seconds);
  }
}
