/*
 * Builds the fixed stack on the root when constructed. The background is added first, then one
 * empty container per entry of LAYER_ORDER, so the order of the two fields matters. The
 * constructor then sets up the background and ties the hiding controller to the battle layer,
 * which has to exist by then.
 */
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';
import { UIHiddenController } from '../helpers/UIHiddenController';
import { LAYER_ORDER, LayerType } from './LayerType';

/** The background and the layers on the root. */
export class ViewLayers {
  readonly bg = UIRoot.gInst().view.addChild(new FguiLoader());
  /**
   * LayerType[type] is the enum's reverse lookup: value 1 gives the name 'ModelWarLayer'.
   */
  readonly layerMap: ReadonlyMap<LayerType, UIComponent> = new Map(
    LAYER_ORDER.map((type) => [type, makeLayer(LayerType[type])]),
  );

  constructor() {
    this.bg.fit = 'cover';
    CommonManager.setBg(this.bg, 'comBg');
    // The login covers it: its picture would only delay that.
    this.bg.visible = false;
    const battleLayer = this.get(LayerType.battleLayer);
    battleLayer.node.addComponent(UIHiddenController).layer = battleLayer;
    this.resize();
  }

  /**
   * LayerType.none is not in LAYER_ORDER, so it yields undefined despite the cast.
   */
  get(type: LayerType): UIComponent {
    return this.layerMap.get(type) as UIComponent;
  }

  resize(): void {
    const { width, height } = UIRoot.gInst().view;
    this.bg.setSize(width, height);
  }
}

function makeLayer(name: string): UIComponent {
  const layer = UIRoot.gInst().view.addChild(new UIComponent());
  layer.name = name;
  return layer;
}
