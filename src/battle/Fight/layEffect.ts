import type { UIComponent } from '@/layer/tree/UIComponent';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

/** Lays an effect among the others of its layer, below those that belong higher. */
export function layEffect(layer: UIComponent, effect: SpineEffComp): void {
  const higher = layer.children.findIndex((other) => (other as SpineEffComp).isUpChild > effect.isUpChild);
  layer.addChildAt(effect, higher < 0 ? layer.numChildren : higher);
}
