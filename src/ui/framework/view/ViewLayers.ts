import type { UILoader } from '@/layer/pictures/UILoader';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';
import { UIHiddenController } from '../helpers/UIHiddenController';
import { LAYER_ORDER, LayerType } from './LayerType';

/** The background and the layers on the root. */
export class ViewLayers {
  readonly bg: UILoader = new FguiLoader();
  readonly layerMap = new Map<LayerType, UIComponent>();

  constructor() {
    const root = UIRoot.gInst().view;
    this.bg.fit = 'cover';
    CommonManager.setBg(this.bg, 'comBg');
    root.addChild(this.bg);
    for (const type of LAYER_ORDER) {
      const layer = new UIComponent();
      layer.name = LayerType[type];
      this.layerMap.set(type, root.addChild(layer));
    }
    this.get(LayerType.battleLayer).node.addComponent(UIHiddenController);
    this.resize();
  }

  get(type: LayerType): UIComponent {
    return this.layerMap.get(type) ?? (this.layerMap.get(LayerType.uiLayer) as UIComponent);
  }

  resize(): void {
    const { width, height } = UIRoot.gInst().view;
    this.bg.setSize(width, height);
  }
}
