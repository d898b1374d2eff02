import { UIEvent } from '@/layer/events/UIEvent';
import { film } from '@/layer/stage/film';
import { UIRoot } from '@/layer/stage/UIRoot';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import { LayerType } from '../view/LayerType';
import { ViewMgr } from '../view/ViewMgr';

/** Films the battle layer alone, so that the buttons above a battle stay under the finger. */
export class BattleCamera extends NodeComponent {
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

  reset(): void {
    this.orthoHeight = restingHeight();
    this.node.x = 0;
    this.node.y = 0;
  }

  #film(): void {
    const { width, height } = UIRoot.gInst().view;
    const middle = { x: width / 2 + this.node.x, y: height / 2 - this.node.y };
    film(ViewMgr.gInst().layers.get(LayerType.battleLayer), middle, this.orthoHeight);
  }
}

function restingHeight(): number {
  return UIRoot.gInst().view.height / 2;
}
